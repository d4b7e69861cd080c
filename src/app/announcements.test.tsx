import { NavigationContext } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { observable, runInAction } from 'mobx';
import type { ReactElement } from 'react';
import { AccessibilityInfo } from 'react-native';
import { CodePassTitle } from '@/account/pin/CodePassTitle';
import { ECreateCodePassStep } from '@/account/pin/code-pass-types';
import { type CodePassVM, ICodePassVMTId } from '@/account/pin/code-pass-vm';
import { BasketMessage } from '@/bet-slip/stake/BasketMessage';
import { container } from '@/core/ioc';
import { EventStatusSuspended } from '@/event-screen/page/EventStatusSuspended';
import { FormModel } from '@/ui/controls/form';
import { Input } from '@/ui/controls/input';
import { renderInKit } from '@/ui/testing/render-in-kit';

const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
const getAnnounced = () => announce.mock.calls.map(([text]) => text);

beforeEach(() => announce.mockClear());

const drawField = (error?: string) => {
  const control = new FormModel({ email: '' });
  if (error) control.refuse('email', error);
  return <Input control={control} name="email" inputMessage="For receipts" />;
};

const drawStake = (errorMessage: string, errorCode?: string) => (
  <BasketMessage hasStake errorMessage={errorMessage} errorCode={errorCode} winSum={50} />
);

const coveredScreen = { isFocused: () => false, addListener: () => () => {} } as never;
const suspended = 'Acceptance of bets for this event is suspended';

it.each<[string, [ReactElement, ...ReactElement[]], string[]]>([
  [
    'each error of a stake once, although its limit changes with the odd',
    [drawStake(''), drawStake('At most 90', 'MAX'), drawStake('At most 80', 'MAX'), drawStake('')],
    ['At most 90'],
  ],
  ['the error of a field, but not its hint', [drawField(), drawField('Required')], ['Required']],
  [
    'once that a match is suspended',
    [<EventStatusSuspended key="0" live />, <EventStatusSuspended key="0" live />],
    [suspended],
  ],
  [
    'nothing about a match below another screen',
    [
      <NavigationContext key="0" value={coveredScreen}>
        <EventStatusSuspended live />
      </NavigationContext>,
    ],
    [],
  ],
])('announces %s', (_, [first, ...next], texts) => {
  renderInKit(first);
  for (const element of next) screen.rerender(element);
  expect(getAnnounced()).toEqual(texts);
});

it('announces each new title above the PIN keypad, but not the first one', () => {
  const vm = observable({
    currentStep: ECreateCodePassStep.First,
    entryCompleted: false,
    isPassValid: false,
  });
  container.set(ICodePassVMTId, vm as unknown as CodePassVM);
  renderInKit(<CodePassTitle />);
  screen.rerender(<CodePassTitle type="Create" />);
  for (const step of ['Second', 'First'] as const) {
    act(() => runInAction(() => Object.assign(vm, { currentStep: ECreateCodePassStep[step] })));
  }
  expect(getAnnounced()).toEqual(['Repeat the code', 'Choose a code']);
});
