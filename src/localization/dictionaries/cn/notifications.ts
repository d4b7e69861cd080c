import type { notifications as english } from '../en/notifications';
import type { Texts } from '../texts';

export const notifications: Texts<typeof english> = {
  'you have no notifications': '您没有通知',
  'here you will see notifications about the results of your bets and much more':
    '您将在这里看到投注结果等通知',
  notifications: '通知',
  unread: '未读',
  'thanks for answer': '感谢您的回答',
  'help be better': '您的反馈帮助我们做得更好',
  quiz: '问卷调查',
  'how do you like Quelmar': '您觉得 Quelmar 怎么样？',
  'help us become better': '帮助我们做得更好',
  'take quiz': '参与问卷调查',
  'leave feedback': '提交反馈',
  'display notifications': '您的通知将显示在这里',
  'help us improve by taking a short survey': '参与简短的问卷调查，帮助我们改进',
  feedback: '意见反馈',
};
