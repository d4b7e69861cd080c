import { NavigationContext } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { observable, runInAction } from 'mobx';
import type { ReactElement } from 'react';
import { AccessibilityInfo } from 'react-native';
import { CodePassTitle } from '@/account/pin/CodePassTitle';
import { ECreateCodePassStep } from '@/account/pin/code-pass-types';
import { type CodePassVM, ICodePassVMTId } from '@/account/pin/code-pass-vm';
import { BasketMessage } from '@/bet-slip/stake/BasketMessage';
import { bindSingle, container } from '@/core/ioc';
import { EventStatusContent, EventStatusSuspended } from '@/event-screen/page/status-messages';
import * as system from '@/platform/operating-system';
import { FormModel } from '@/ui/controls/form';
import { Input } from '@/ui/controls/input';
import { IToolTipVMTid, ToolTip, ToolTipVM } from '@/ui/overlays/tooltip';
import { renderInKit } from '@/ui/testing/render-in-kit';

jest.mock('@/platform/operating-system', () => ({ __esModule: true, isAndroid: false }));

const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
const getAnnounced = () => announce.mock.calls.map(([text]) => text);

beforeEach(() => announce.mockClear());

bindSingle(IToolTipVMTid, ToolTipVM);

const drawField = (error?: string) => {
  const control = new FormModel({ email: '' });
  if (error) control.refuse('email', error);
  return <Input control={control} name="email" inputMessage="For receipts" />;
};

const coveredScreen = { isFocused: () => false, addListener: () => () => {} } as never;
const suspended = 'Acceptance of bets for this event is suspended';

it.each<[string, [ReactElement, ...ReactElement[]], string[]]>([
  ['the error of a field, but not its hint', [drawField(), drawField('Required')], ['Required']],
  [
    'once that a match is suspended',
    [<EventStatusSuspended key="0" live />, <EventStatusSuspended key="0" live />],
    [suspended],
  ],
  [
    'once that a match has ended, but not that its odds are missing for a moment',
    [
      <EventStatusContent key="0" isUnknown={false} />,
      <EventStatusContent key="0" isUnknown={false} status="EVENT_ENDED" />,
      <EventStatusContent key="0" isUnknown status="EVENT_ENDED" />,
    ],
    [`Event completed. ${suspended}`],
  ],
  ['that the server has removed a match', [<EventStatusContent key="0" isUnknown />], ['Event unavailable']],
  [
    'nothing about a match below another screen',
    [
      <NavigationContext key="0" value={coveredScreen}>
        <EventStatusSuspended live />
        <EventStatusContent isUnknown />
      </NavigationContext>,
    ],
    [],
  ],
])('announces %s', (_, [first, ...next], texts) => {
  renderInKit(first);
  for (const element of next) screen.rerender(element);
  expect(getAnnounced()).toEqual(texts);
});

describe('the message below a stake field', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  it.each<[string, [stake: string, errorMessage: string, waitMs: number][], string[]]>([
    [
      'nothing about an amount that the user is still typing',
      [
        ['1', 'At least 50', 1500],
        ['10', 'At least 50', 1500],
        ['100', '', 5000],
      ],
      [],
    ],
    [
      'an error once, although its limit changes all the time',
      [
        ['900', 'At most 90', 1500],
        ['900', 'At most 80', 1500],
        ['900', 'At most 70', 5000],
      ],
      ['At most 80'],
    ],
    [
      'an error that comes back',
      [
        ['9', 'At least 50', 3000],
        ['90', '', 500],
        ['9', 'At least 50', 3000],
      ],
      ['At least 50', 'At least 50'],
    ],
  ])('announces %s', (_, steps, texts) => {
    const draw = (stake: string, errorMessage: string) => (
      <BasketMessage
        stake={stake}
        errorMessage={errorMessage}
        errorCode={errorMessage ? errorMessage.slice(0, 8) : null}
        winSum={50}
      />
    );
    renderInKit(draw('', ''));
    for (const [stake, errorMessage, waitMs] of steps) {
      screen.rerender(draw(stake, errorMessage));
      act(() => jest.advanceTimersByTime(waitMs));
    }
    expect(getAnnounced()).toEqual(texts);
  });
});

// iPhones read the hint themselves, because it gets the focus.
it.each([
  ['an Android phone', true, ['Choose two outcomes']],
  ['an iPhone', false, []],
])('announces a hint once on %s', (_, isAndroid, texts) => {
  const replaced = jest.replaceProperty(system, 'isAndroid', isAndroid);
  renderInKit(<ToolTip />);
  act(() => container.get(IToolTipVMTid).show({ x: 9, y: 9 }, 'left', 'Choose two outcomes'));
  expect(getAnnounced()).toEqual(texts);
  replaced.restore();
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
