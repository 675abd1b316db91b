/*
 * Maps the payment screens' names to functions that import their modules, so a module is loaded
 * only when its function is called. The declaration below adds the parameters of these screens to
 * the navigation types, keyed by the same names. A name has to match in both places for
 * `useParams` to give a screen the right type.
 */
import type { AgentOtpResponse, BillGenerationResponse, PaymentResult } from './records'

/**
 * Two names share this loader, so a purchase and a gift end on the same component, and both take a
 * `PaymentResult`.
 */
const issued = () => import('./screens/SuccessOnlinePayment')

export const screens = {
  PaymentProgressing: () => import('./screens/WaitingOnlinePayment'),
  PaymentSuccess: issued,
  GiftSuccessScreen: issued,
  PaymentFaild: () => import('./screens/FailedOnlinePayment'),
  PaymentIsProcessing: () => import('./screens/PaymentIsProcessing'),
  CashMethodScreen: () => import('./screens/CashMethod'),
  CashPayWithMomoScreen: () => import('./screens/CashPayWithMomo'),
  CashToAgentMethodScreen: () => import('./screens/CashToAgentMethod'),
  VerifyAgentPasswordScreen: () => import('./screens/VerifyAgentPassword'),
  ExceededPasswordAgentScreen: () => import('./screens/ExceededPasswordAgent'),
  CashToAgentIsProcessingScreen: () => import('./screens/CashToAgentIsProcessing'),
  SmartPayGateWayScreen: () => import('./screens/SmartPayGateWay'),
  WelcomeVPTransfer: () => import('./screens/WelcomeVPTransfer'),
  VPBankTransferInfo: () => import('./screens/VPBankTransferInfo'),
  VPBankTransferPaymentFailed: () => import('./screens/VPBankTransferPaymentFailed'),
  PaymentInstruction: () => import('./screens/PaymentInstruction'),
  // The name and its module are spelled differently, so a search for one doesn't find the other.
  DiRiziveCard: () => import('./screens/DiRiziveMehod'),
  PayooMap: () => import('./screens/PayooMap'),
}

/**
 * Screens without an entry here, such as `CashMethodScreen` and `PayooMap`, declare no parameters
 * in this block.
 */
declare module '@/core/navigation/params' {
  interface ScreenParams {
    /**
     * The result is wrapped in an optional `result` here and for `PaymentFaild`, whereas
     * `PaymentSuccess` and `GiftSuccessScreen` take its fields directly. Callers can't swap one
     * form for the other.
     */
    PaymentProgressing: { result?: PaymentResult }
    PaymentSuccess: PaymentResult
    GiftSuccessScreen: PaymentResult
    PaymentFaild: { result?: PaymentResult }
    PaymentIsProcessing: { billGenarateResponse?: BillGenerationResponse }
    CashToAgentMethodScreen: { billGenarateResponse?: BillGenerationResponse }
    VerifyAgentPasswordScreen: { data: AgentOtpResponse }
    ExceededPasswordAgentScreen: { billId?: string; agentCode?: string }
    CashToAgentIsProcessingScreen: { data: AgentOtpResponse }
    SmartPayGateWayScreen: { data: BillGenerationResponse }
    WelcomeVPTransfer: { method: string }
    VPBankTransferInfo: { data: BillGenerationResponse }
    VPBankTransferPaymentFailed: { method: string }
  }
}
