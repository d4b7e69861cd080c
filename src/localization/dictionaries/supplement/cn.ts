import type { Texts } from '../texts';
import type { supplement as english } from './en';

export const supplement: Texts<typeof english> = {
  'title_bets system express lowering bound': '请添加更多赛事',
  'desc_bets system express lowering bound': '串关需要 2 场赛事，系统投注需要 3 场',
  'title_bet event undefined': '赛事不可用',
  'desc_bet event undefined': '请删除该赛事后再投注',
  'title_bet suspended': '暂停接受投注',
  'desc_bet suspended': '随时可能恢复',
  'title_odds outdated': '赔率可能已变化',
  'desc_odds outdated': '目前无法更新赔率，请稍候',
  'invalid amount': '金额无效',
  'desc_coefficient has been changed': '请确认新赔率后重新投注',
  'bets on some events unavailable': '部分赛事无法投注',
  'session ended': '会话已结束',
  'log in again': '请重新登录以继续',
  'account is loading': '您的账户仍在加载',
  'try again in a moment': '请稍后再试',
  'payment continue': '继续',
  'request new code': '请获取新的验证码',
  'bet not placed': '投注未成功',
  'withdrawal not made': '提现未完成',
  'check withdrawal details': '请检查收款信息和金额',
  'another withdrawal is active': '上一笔提现仍在处理中',
  'checking last withdrawal': '正在确认您上一笔提现是否已完成…',
  back: '返回',
  'previous month': '上个月',
  'next month': '下个月',
  'previous day': '前一天',
  'next day': '后一天',
  'head to head': '历史交锋',
  'mark all as read': '全部标为已读',
  bets_capital: '投注',
  'link copied': '链接已复制',
  'enter amount': '请输入金额',
  'amount max value': '最高金额',
  'registration sucessfully': '注册已完成',
  'top up balance for play': '请充值后开始游戏',
  'please enter a valid email': '请输入有效的电子邮箱',
  'has been used': '已使用',
  shotsOffTarget: '射偏',
  downloading: '正在下载',
  'refund policy label 1': '总则',
  'refund policy text 1': '本政策说明我们在何种情况下退款以及如何申请退款。充值即表示您同意这些条款。',
  'refund policy label 2': '充值退款',
  'refund policy text 2':
    '只有尚未用于投注或游戏的款项才能退还。如果充值金额已使用一部分，我们将退还剩余部分。',
  'refund policy label 3': '如何申请退款',
  'refund policy text 3':
    '请联系客服，并提供用户 ID、金额、日期和支付方式。附上收据或银行对账单可以加快处理。',
  'refund policy label 4': '身份验证',
  'refund policy text 4': '退款前，我们可能会要求您完成身份验证，并证明银行卡、钱包或手机号码归您所有。',
  'refund policy label 5': '申请审核',
  'refund policy text 5':
    '我们会逐一审核每份申请，并在回复中告知结果。如需补充资料，我们将在收到后继续审核。',
  'refund policy label 6': '退款去向',
  'refund policy text 6':
    '款项将按您充值时使用的方式原路退回。如果无法原路退回，我们会提供其他以您本人名义登记的方式。',
  'refund policy label 7': '手续费和汇率',
  'refund policy text 7':
    '银行或支付系统可能会从退款中扣除手续费。如果币种不同，金额将按退款当日的汇率换算。',
  'refund policy label 8': '已接受的投注',
  'refund policy text 8':
    '已接受的投注无法取消或退款。如果该投注支持出售，您可以在结算前通过“我的投注”将其出售。',
  'refund policy label 9': '已取消的赛事',
  'refund policy text 9':
    '如果赛事取消且按投注规则无效，单注金额将退回您的余额。在串关和系统投注中，该赛事按赔率 1 计算。',
  'refund policy label 10': '奖金和免费投注',
  'refund policy text 10': '奖金、优惠券和免费投注不能兑换成现金。充值退款后，因该笔充值获得的奖金将被取消。',
  'refund policy label 11': '误付款项',
  'refund policy text 11':
    '如果您重复付款或输错金额，请在使用该款项之前联系我们。我们会核实付款并退还多付的部分。',
  'refund policy label 12': '未经您同意的付款',
  'refund policy text 12':
    '如果有人未经许可使用您的银行卡或钱包充值，请立即通知我们和您的银行。核查期间，我们将暂停该账户的操作。',
  'refund policy label 13': '通过银行提出争议',
  'refund policy text 13':
    '在向银行提出付款争议之前，请先联系我们，这样通常能更快解决问题。争议期间，提现可能会被暂停。',
  'refund policy label 14': '拒绝退款',
  'refund policy text 14':
    '如果违反规则或申请中包含虚假信息，我们可能会拒绝退款。您可以向客服了解拒绝的原因。',
  'password may have been changed': '修改密码没有收到答复：新密码可能已经生效',
};
