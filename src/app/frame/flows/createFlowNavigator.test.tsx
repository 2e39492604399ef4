import { NavigationContainer, useRoute } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { createContext, use, useEffect, useState } from 'react';
import { currentRouteName, navigationRef } from '@/app/frame/navigation/navigationRef';
import { rootNavigation } from '@/app/frame/navigation/rootNavigation';
import type { RootParamList } from '@/app/frame/navigation/RootParamList';
import { createFlowNavigator } from './createFlowNavigator';
import { useFlow } from './useFlow';

interface Conditions {
  recurring?: boolean;
  needsBank?: boolean;
  needsKyc?: boolean;
}

const Stack = createStackNavigator<RootParamList>();
const Flow = createFlowNavigator();
const ConditionsContext = createContext<Conditions>({});
const flowByScreen = new Map<string | undefined, ReturnType<typeof useFlow>>();
let setConditions: (conditions: Conditions) => void;

function Step() {
  const { name } = useRoute();
  const flow = useFlow();
  useEffect(() => void flowByScreen.set(name, flow));
  return null;
}

function KycFlow() {
  return (
    <Flow.Navigator initialRouteName="VerifyIdentityPending">
      <Flow.Screen name="VerifyInfo" component={Step} />
      <Flow.Screen name="VerifyAddress" component={Step} />
    </Flow.Navigator>
  );
}

function TransferFlow() {
  const { recurring, needsBank, needsKyc } = use(ConditionsContext);
  return (
    <Flow.Navigator>
      {recurring ? (
        <Flow.Screen name="RecurringTransfers" component={Step} />
      ) : (
        <Flow.Screen name="TransferFunds" component={Step} />
      )}
      <Flow.Group>
        {needsBank && <Flow.Screen name="LinkBankAccount" component={Step} />}
        {needsKyc && <Flow.Screen name="KycFlow" component={KycFlow} />}
        <Flow.Screen name="TransferConfirmation" component={Step} />
      </Flow.Group>
    </Flow.Navigator>
  );
}

function App({ initial }: { initial: Conditions }) {
  const [conditions, holdConditions] = useState(initial);
  useEffect(() => {
    setConditions = holdConditions;
  }, []);

  return (
    <ConditionsContext value={conditions}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="TransferOptions" component={Step} />
          <Stack.Screen name="TransferFlow" component={TransferFlow} />
          <Stack.Screen name="TransferConfirmation" component={Step} />
          <Stack.Screen name="Error" component={Step} />
        </Stack.Navigator>
      </NavigationContainer>
    </ConditionsContext>
  );
}

function shownStep() {
  const flow = flowByScreen.get(currentRouteName());
  if (!flow) throw new Error('No screen is shown');
  return flow;
}

/** Does something, lets it settle, and gives the screen that is then shown. */
async function screenAfter(action: () => void) {
  await act(action);
  await act(() => jest.advanceTimersByTime(1000));
  return currentRouteName();
}

const next = () => shownStep().goToNextStep();
const mainStack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

async function openFlow(conditions: Conditions = {}) {
  await render(<App initial={conditions} />);
  await screenAfter(() => rootNavigation.navigate('TransferFlow'));
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('walks its steps one at a time, however often next is pressed', async () => {
  await openFlow({ needsBank: true });
  expect(shownStep()).toMatchObject({
    progress: 0,
    canGoToPreviousStep: false,
    canGoToNextStep: true,
  });

  const first = shownStep();
  expect(await screenAfter(first.goToNextStep)).toBe('LinkBankAccount');
  expect(await screenAfter(first.goToNextStep)).toBe('LinkBankAccount');
  expect(await screenAfter(next)).toBe('TransferConfirmation');
  expect(shownStep()).toMatchObject({ progress: 2 / 3, canGoToNextStep: false });
  expect(await screenAfter(next)).toBe('TransferConfirmation');

  expect(await screenAfter(shownStep().goToPreviousStep)).toBe('LinkBankAccount');
  expect(await screenAfter(shownStep().quitFlow)).toBe('TransferOptions');
  expect(shownStep()).toMatchObject({ isScreenInFlow: false, canGoToNextStep: false });
});

it('lands on a step that was added just before the move, and keeps a nested flow to itself', async () => {
  await openFlow();
  const addKycAndMove = () => {
    setConditions({ needsKyc: true });
    next();
  };

  expect(await screenAfter(addKycAndMove)).toBe('VerifyInfo');
  expect(await screenAfter(next)).toBe('VerifyAddress');
  expect(await screenAfter(next)).toBe('VerifyAddress');
  expect(await screenAfter(rootNavigation.goBack)).toBe('VerifyInfo');
  expect(await screenAfter(rootNavigation.goBack)).toBe('TransferFunds');
  expect(await screenAfter(rootNavigation.goBack)).toBe('TransferOptions');
});

it.each([
  [{}, 'TransferConfirmation'],
  [{ needsKyc: true }, 'VerifyInfo'],
])(
  'keeps a step that left the list until it moves, then forgets it (%j)',
  async (conditions, successor) => {
    await openFlow({ needsBank: true });
    await screenAfter(next);
    const { key } = navigationRef.getCurrentRoute() ?? {};

    expect(await screenAfter(() => setConditions(conditions))).toBe('LinkBankAccount');
    expect(navigationRef.getCurrentRoute()?.key).toBe(key);
    expect(await screenAfter(next)).toBe(successor);
    expect(await screenAfter(rootNavigation.goBack)).toBe('TransferFunds');
  },
);

it("does not take a step's alternative for its successor", async () => {
  await openFlow({ recurring: true });

  expect(await screenAfter(() => setConditions({}))).toBe('RecurringTransfers');
  expect(await screenAfter(next)).toBe('TransferConfirmation');
});

it('opens its own steps by name, and returns to a screen that is already open', async () => {
  await openFlow({ needsBank: true });

  await screenAfter(() => rootNavigation.navigate('TransferConfirmation'));
  expect(mainStack()).toEqual(['TransferOptions', 'TransferFlow']);
  expect(await screenAfter(rootNavigation.goBack)).toBe('TransferFunds');

  await screenAfter(() => rootNavigation.navigate('Error'));
  await screenAfter(() => rootNavigation.navigate('TransferOptions'));
  expect(mainStack()).toEqual(['TransferOptions']);
});

it.each([
  [
    'a reset',
    () => rootNavigation.reset({ name: 'TransferConfirmation' }),
    ['TransferConfirmation'],
  ],
  ['a pop to the top', rootNavigation.popToTop, ['TransferOptions']],
  ['a replacement', () => rootNavigation.replace('Error'), ['TransferOptions', 'Error']],
])('leaves %s to the stack that holds it', async (_name, move, routes) => {
  await openFlow();
  await screenAfter(next);
  await screenAfter(move);

  expect(mainStack()).toEqual(routes);
});
