export const notifications = {
  'you have no notifications': 'You have no notifications',
  'here you will see notifications about the results of your bets and much more':
    'Here you will see notifications about the results of your bets and much more',
  notifications: 'Notifications',
  unread: 'Unread',
  'thanks for answer': 'Thanks for the answer',
  'help be better': 'You are helping us get better',
  quiz: 'Survey',
  'how do you like Quelmar': 'How do you like Quelmar?',
  'help us become better': 'Help us become better',
  'take quiz': 'Take the survey',
  'leave feedback': 'Leave feedback',
  'display notifications': 'Your notifications will be displayed here',
  'help us improve by taking a short survey': 'Help us improve by taking a short survey',
  feedback: 'Feedback',
};
