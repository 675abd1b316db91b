/*
 * Connects the names of the enrolment dialogs to the modules that draw them. Each import stands
 * inside a function, so a dialog's module is loaded when that function is called and not together
 * with this table. Dialogs in popups are merely shown and closed, while those in questions can
 * also hand an answer back to whoever asked. The Questions interface gives the types of that
 * exchange: the parameter is what the dialog is told, the return type is what it answers. The
 * dialogs take their props from it through QuestionProps.
 */
import type { Day } from '@/core/day'
import { oneOf } from '@/core/lazily'
import type { DocumentSide, IdentityDocument } from '@/platform/identityCheck'

/**
 * AlreadyRegistered, ChangeIdentity and IdentityFirst are given only visible and onClose; what
 * they show they read from state.
 */
export const popups = {
  KYCFirstAlert: () => import('./popups/IdentityFirst'),
  PopupChangeNIDMessage: () => import('./popups/ChangeIdentity'),
  PopupAlreadyHasBeenRegistered: () => import('./popups/AlreadyRegistered'),
  RiderLimitationBottomSheet: () => import('./popups/RiderLimitation'),
}

/**
 * These modules have several dialogs as named exports instead of one default. The name passed
 * later has to be that of an export, as 'OfInsured' and 'OfPerson' are in Birthday.
 */
const referralConflict = oneOf(() => import('./popups/ReferralConflict'))
const birthday = oneOf(() => import('./popups/Birthday'))
const removal = oneOf(() => import('./popups/RemoveInsured'))

/**
 * The keys are the names that callers pass to askUser, and they recur in Questions below. A
 * renamed key has to change in both places and at its callers, odd spelling included.
 */
export const questions = {
  EnrolmentCancelConfirmationModal: () => import('./popups/CancelConfirmation'),
  PopupJourneyDiscardWarning: () => import('./popups/JourneyDiscardWarning'),
  PopupStartOver: () => import('./popups/StartOver'),
  PopupJourneyHasPurchaseWarning: () => import('./popups/HasPurchaseWarning'),
  ChangedPremiumMoreInfoModal: () => import('./popups/ChangedPremium'),
  PopupDiscountFree: () => import('./popups/DiscountFree'),
  PhotographDocument: () => import('./popups/PhotographDocument'),
  PopupTheFaceNotMatch: () => import('./popups/TheFaceNotMatch'),
  IdentityRefused: () => import('./popups/IdentityRefused'),
  RemoveInsuredMember: () => import('./popups/RemoveMember'),
  RemoveInsuredMembers: () => import('./members/RemoveMembers'),
  PopupAskTypeMemberWantToAdd: () => import('./members/AskKind'),
  ForceKYCFirstWhenInputInfoOtherMember: () => import('./members/HolderFirst'),
  PopupFullyReceiveAmount: () => import('./beneficiaries/OneReceivesAll'),
  PopupStopRegisterBeneficiary: () => import('./beneficiaries/NobodyNamed'),
  EditTripsInformationModalComponent: () => import('./trip/EditTrip'),
  WarningCodeIsExpired: () => import('./popups/CodeExpired'),
  PromoCodeIsInvalidAlert: () => import('./popups/CodeInvalid'),
  InputMightBeClearedWarning: () => import('./popups/InputMightBeCleared'),
  HouseAddressConfirmationPopup: () => import('./popups/HouseAddress'),
  TakePhotoPDCarScreen: () => import('./appraisal/TakePhotos'),
  PopupRetakePhotoPDCar: () => import('./appraisal/RetakePhoto'),
  CloseRetake: () => import('./appraisal/CloseRetake'),
  ChangeWayOfTelling: () => import('./popups/ChangeWayOfTelling'),
  ValidationInsuredAgeBottomSheet: birthday('OfInsured'),
  EnrolmentInputAge: birthday('OfPerson'),
  EnrolmentRemoveInsuredMemberModal: removal('Ways'),
  EnrolmentRemoveInsuredMemberConfirmModal: removal('Confirmation'),
  PopupPropertyIsVerifing: () => import('./popups/PhotosToAppraise'),
  ReviewESignConfirmModal: () => import('./popups/LastCheck'),
  PopupWarningInputZUZIvuro: () => import('./popups/AgentNeeded'),
  WarningAgentCode: () => import('./popups/AgentCodeInvalid'),
  PopupErrorApplyReferralProgram: referralConflict('OtherPromotion'),
  PopupErrorUsedOtherReferralProgram: referralConflict('OtherApplication'),
  PopupInputSupervisorCodeComponent: () => import('./popups/InputSupervisorCode'),
  PopupCancelInputSupervisorCodeComponent: () => import('./popups/CancelInputSupervisorCode'),
}

/**
 * Adds to the interface of '@/core/questions' by declaration merging and leaves no trace at run
 * time. An answer typed true has no false beside it: a button that declines carries no answer,
 * like 'stay' in CancelConfirmation. With void there is nothing to tell apart.
 */
declare module '@/core/questions' {
  interface Questions {
    EnrolmentCancelConfirmationModal: (input: { text?: string }) => true
    /**
     * With isNotShowStartOver set, the dialog offers 'continue' alone, so 'startOver' can't come
     * back.
     */
    PopupJourneyDiscardWarning: (input: { isNotShowStartOver: boolean }) => 'continue' | 'startOver'
    PopupStartOver: () => true
    PopupJourneyHasPurchaseWarning: () => true
    /**
     * Closing this dialog answers 'agree', too; 'cancel' comes from its second button only.
     */
    ChangedPremiumMoreInfoModal: () => 'agree' | 'cancel'
    PopupDiscountFree: () => true
    PhotographDocument: (input: { document: IdentityDocument; side: DocumentSide; isAgain: boolean }) => true
    PopupTheFaceNotMatch: () => void
    RemoveInsuredMember: () => true
    RemoveInsuredMembers: () => true
    /** Says whose places are all taken. */
    PopupAskTypeMemberWantToAdd: (isFull: { adult: boolean; child: boolean }) => 'adult' | 'child'
    PopupFullyReceiveAmount: () => true
    PopupStopRegisterBeneficiary: (input: { title: string; text: string }) => true
    EditTripsInformationModalComponent: () => void
    ForceKYCFirstWhenInputInfoOtherMember: () => 'scan' | 'byHand'
    WarningCodeIsExpired: () => void
    PromoCodeIsInvalidAlert: () => void
    /** The product is for others; the title says for whom. */
    IdentityRefused: (input: { title: string }) => true
    InputMightBeClearedWarning: () => true
    HouseAddressConfirmationPopup: () => true
    /**
     * A place without a photo is undefined and stays in the list, so that the other photos keep
     * their positions.
     */
    TakePhotoPDCarScreen: (input: { photos: readonly (string | undefined)[] }) => void
    /** Answers the path of the new photo; places are counted from 0. */
    PopupRetakePhotoPDCar: (input: { place: number; photo: string | undefined }) => string
    CloseRetake: () => true
    /** Between the certificate of a vehicle and its invoice: what was told so far is lost. */
    ChangeWayOfTelling: (input: { title: string; text: string }) => true
    /** Asks when the insured person was born. */
    ValidationInsuredAgeBottomSheet: (input: { person: string; birthday: Day }) => Day
    /** Asks somebody's birthday; `person` says whose. */
    EnrolmentInputAge: (input: { person: string }) => Day
    EnrolmentRemoveInsuredMemberModal: () => 'select' | 'startOver'
    EnrolmentRemoveInsuredMemberConfirmModal: () => true
    PopupPropertyIsVerifing: () => true
    /** Nothing can be changed after this. */
    ReviewESignConfirmModal: (input: { isRegistration: boolean }) => true
    PopupWarningInputZUZIvuro: () => void
    WarningAgentCode: () => void
    /** `promoteCode` is the promotion that a friend's code brings. */
    PopupErrorApplyReferralProgram: (input: { promoteCode: string }) => true
    PopupErrorUsedOtherReferralProgram: (input: { promoteCode: string }) => true
    /**
     * Given only for a code that the lookup has accepted, together with the supervisor's name.
     */
    PopupInputSupervisorCodeComponent: () => { code: string; name: string }
    PopupCancelInputSupervisorCodeComponent: () => true
  }
}
