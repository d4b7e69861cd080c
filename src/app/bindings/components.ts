import { IBiometricDataServiceTid } from '@/account/lock/biometric-data-service';
import { ICodePassStoreTid } from '@/account/lock/code-pass-store';
import { CodePassVM, ICodePassVMTId } from '@/account/pin/code-pass-vm';
import { IAuthServiceTid } from '@/account/session/auth-service';
import { BootScreenVM, IBootScreenVMTid } from '@/app/boot/boot-screen-vm';
import { IAppMetricaServiceTid } from '@/core/analytics';
import { bindEach, bindSingle } from '@/core/ioc';
import { ILayoutServiceTid } from '@/core/layout';
import { INavigationServiceTid } from '@/core/navigation';
import { IHapticFeedbackServiceTid } from '@/core/services/haptic-feedback-service';
import { HomeHeaderVM, IHomeHeaderVMTid } from '@/event-lists/home/header/home-header-vm';
import {
  EventBannerCommentsVM,
  IEventBannerCommentsVMTid,
} from '@/event-screen/banners/comments/event-banner-comments-vm';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { IPaymentFormPageVMTid, PaymentFormPageVM } from '@/payments/result/payment-form-page-vm';
import { IKeyboardVMTid, KeyboardVM } from '@/ui/controls/amount-keyboard/keyboard-vm';
import { IModalVMTid, ModalVM } from '@/ui/overlays/modal';
import { BottomPanelVM, IBottomPanelVMTid } from '@/ui/overlays/panel';
import { ISnackbarStoreTid, SnackbarStore } from '@/ui/overlays/snackbar';
import { IToastNotificationStoreTid, ToastNotificationStore } from '@/ui/overlays/toast';
import { IToolTipVMTid, ToolTipVM } from '@/ui/overlays/tooltip';
import { ITopTabNavigatorVMTid, TopTabNavigatorVM } from '@/ui/top-tabs/top-tab-navigator-vm';

/**
 * Registers the view models, which hold the state of components. `TopTabNavigatorVM` has an instance for each row of
 * tabs, and all others have a single instance.
 */
export const bindComponents = () => {
  bindSingle(IBootScreenVMTid, BootScreenVM, INavigationServiceTid, ILayoutServiceTid, ICodePassStoreTid);
  bindSingle(
    ICodePassVMTId,
    CodePassVM,
    INavigationServiceTid,
    ICodePassStoreTid,
    IAuthServiceTid,
    IBiometricDataServiceTid,
    IToastNotificationStoreTid,
    ILocalizationServiceTid,
  );
  bindSingle(IHomeHeaderVMTid, HomeHeaderVM, ILayoutServiceTid);
  bindSingle(IBottomPanelVMTid, BottomPanelVM);
  bindSingle(IModalVMTid, ModalVM);
  bindSingle(IEventBannerCommentsVMTid, EventBannerCommentsVM);
  bindSingle(IKeyboardVMTid, KeyboardVM);
  bindSingle(IToolTipVMTid, ToolTipVM);
  bindSingle(IPaymentFormPageVMTid, PaymentFormPageVM, INavigationServiceTid, IAppMetricaServiceTid);
  bindSingle(IToastNotificationStoreTid, ToastNotificationStore, IHapticFeedbackServiceTid);
  bindSingle(ISnackbarStoreTid, SnackbarStore);
  bindEach(ITopTabNavigatorVMTid, TopTabNavigatorVM);
};
