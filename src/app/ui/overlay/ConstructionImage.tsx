import Svg, { Circle, G, Path } from 'react-native-svg';

/** A road-works sign. */
export function ConstructionImage({ color }: { color: string }) {
  return (
    <Svg width={100} height={80} viewBox="0 0 166 132" fill="none">
      <G stroke={color} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M83 7L159 126H7Z" strokeWidth={11} />
        <Path d="M82 70L68 86l10 9v15M68 86L57 110M82 70l3 16" strokeWidth={7} />
        <Path d="M72 78l31 22" strokeWidth={4} />
      </G>
      <Circle cx={88} cy={58} r={7} fill={color} />
      <Path d="M90 113l16-18q3-3 6 0l16 18Z" fill={color} />
    </Svg>
  );
}
