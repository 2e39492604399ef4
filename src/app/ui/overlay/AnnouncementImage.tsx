import Svg, { G, Path } from 'react-native-svg';

const SOUND_COLOR = '#0BB0DF';

/** A megaphone. Its outline keeps the white horn visible on the modal's pale card. */
export function AnnouncementImage() {
  return (
    <Svg width={86} height={64} viewBox="0 0 134 100">
      <G stroke={SOUND_COLOR} strokeWidth={6} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M26 64l7 28h16l-6-28" fill="#FFFFFF" />
        <Path d="M18 34h24L92 10v78L42 64H18a15 15 0 0 1 0-30Z" fill="#FFFFFF" />
        <Path d="M42 34v30M109 30l16-11M111 49h19M109 68l16 11" fill="none" />
      </G>
    </Svg>
  );
}
