export const supplement = {
  'title_bets system express lowering bound': 'Add more events',
  'desc_bets system express lowering bound': 'An accumulator needs 2 events, a system 3',
  'title_bet event undefined': 'Event unavailable',
  'desc_bet event undefined': 'Remove it to place the bet',
  'title_bet suspended': 'Betting is suspended',
  'desc_bet suspended': 'It may resume at any moment',
  'title_odds outdated': 'The odds may have changed',
  'desc_odds outdated': "They can't be updated just now. Please wait a little",
  'invalid amount': 'Invalid amount',
  'desc_coefficient has been changed': 'Check the new odds and place the bet again',
  'bets on some events unavailable': 'Bets on some events are unavailable',
  'session ended': 'Your session has ended',
  'log in again': 'Log in again to continue',
  'account is loading': 'Your account is still loading',
  'try again in a moment': 'Try again in a moment',
  'page not loaded': "The page didn't load",
  'no app for link': 'There is no app for this link on your phone',
  'payment continue': 'Continue',
  'payment interrupted': 'The payment was interrupted',
  'payment may have been made':
    'It may have gone through. Check your transaction history before you pay again',
  'request new code': 'Request a new code',
  'bet not placed': 'The bet was not placed',
  'withdrawal not made': 'The withdrawal was not made',
  'check withdrawal details': 'Check the payment details and the amount',
  'another withdrawal is active': 'Another withdrawal is still being processed',
  'checking last withdrawal': 'Checking whether your last withdrawal was made…',
  back: 'Back',
  'previous month': 'Previous month',
  'next month': 'Next month',
  'previous day': 'Previous day',
  'next day': 'Next day',
  'favorites not changed': 'Your favorites were not changed',
  'head to head': 'Head to head',
  'mark all as read': 'Mark all as read',
  bets_capital: 'Bets',
  'link copied': 'Link copied',
  'enter amount': 'Enter the amount',
  'amount max value': 'Maximum amount',
  'registration sucessfully': 'Registration completed',
  'top up balance for play': 'Top up your balance to play',
  'please enter a valid email': 'Enter a valid e-mail address',
  'data is being checked': 'Your data is being checked',
  'withdraw once approved': 'You can withdraw funds as soon as it is approved',
  'correct data': 'Correct the data',
  'has been used': 'Used',
  shotsOffTarget: 'Sh. off t.',
  downloading: 'Downloading',
  'refund policy label 1': 'General terms',
  'refund policy text 1':
    'This policy explains when we return money and how to ask for it. By topping up your account you agree to these terms.',
  'refund policy label 2': 'Refund of a deposit',
  'refund policy text 2':
    "Only money that you haven't used for bets or games can be refunded. If part of the deposit has been spent, we return the rest.",
  'refund policy label 3': 'How to request a refund',
  'refund policy text 3':
    'Write to support and give your user ID, the amount, the date and the payment method. A receipt or a bank statement helps us answer faster.',
  'refund policy label 4': 'Identity check',
  'refund policy text 4':
    'Before a refund we may ask you to pass verification and to confirm that the card, wallet or phone number belongs to you.',
  'refund policy label 5': 'Review of the request',
  'refund policy text 5':
    'We review each request individually and tell you the decision in our reply. If we need more details, the review goes on once we have received them.',
  'refund policy label 6': 'Where the money goes',
  'refund policy text 6':
    "Money is returned by the same method that you used for the deposit. If that isn't possible, we will offer another one registered in your name.",
  'refund policy label 7': 'Commission and exchange rate',
  'refund policy text 7':
    'The bank or the payment system may deduct a commission from the refund. If the currencies differ, the amount is converted at the rate of the day of the refund.',
  'refund policy label 8': 'Accepted bets',
  'refund policy text 8':
    "An accepted bet can't be canceled or refunded. If cash-out is offered for it, you can sell the bet before it is settled in “My bets”.",
  'refund policy label 9': 'Canceled events',
  'refund policy text 9':
    "If an event is canceled and doesn't count under the betting rules, the amount of a single bet returns to your balance. In an accumulator or a system the event counts with odds of 1.",
  'refund policy label 10': 'Bonuses and freebets',
  'refund policy text 10':
    "Bonuses, coupons and freebets can't be exchanged for money. If a deposit has been refunded, the bonus given for it is canceled.",
  'refund policy label 11': 'Payments made by mistake',
  'refund policy text 11':
    'If you paid twice or entered a wrong amount, write to us before you use the money. We will check the payment and return the excess.',
  'refund policy label 12': 'Payments without your consent',
  'refund policy text 12':
    'If someone has used your card or wallet without permission, tell us and your bank at once. We will suspend operations on the account while we check.',
  'refund policy label 13': 'Disputes through your bank',
  'refund policy text 13':
    'Before you dispute a payment with your bank, write to us: most questions are settled faster this way. Withdrawals may be suspended while a payment is disputed.',
  'refund policy label 14': 'Refusal of a refund',
  'refund policy text 14':
    'We may refuse a refund if the rules have been broken or the request contains false information. Support will tell you the reason.',
  'password may have been changed':
    'No answer came to the change of password: the new one may already be valid',
} as const;
