import type { notifications as english } from '../en/notifications';
import type { Texts } from '../texts';

export const notifications: Texts<typeof english> = {
  'you have no notifications': 'У вас нет уведомлений',
  'here you will see notifications about the results of your bets and much more':
    'Здесь вы увидите уведомления о результатах ваших ставок и многое другое',
  notifications: 'Уведомления',
  unread: 'Непрочитанные',
  'thanks for answer': 'Спасибо за ответ',
  'help be better': 'Вы помогаете нам стать лучше',
  quiz: 'Опрос',
  'how do you like Quelmar': 'Как вам Quelmar?',
  'help us become better': 'Помогите нам стать лучше',
  'take quiz': 'Пройти опрос',
  'leave feedback': 'Оставить отзыв',
  'display notifications': 'Здесь будут отображаться ваши уведомления',
  'help us improve by taking a short survey': 'Помогите нам стать лучше, пройдите короткий опрос',
  feedback: 'Обратная связь',
};
