import type { Text } from '../catalogue/subCategories.ts'

/** What stands above the fields and sections of an application, by their ids without the number of a person. */
export const labels: Record<string, Text> = {
  // Who is insured
  policyHolderRelation: ['Who is insured?', 'Ai được bảo hiểm?'],
  policyholdernote: [
    'Somebody of age is asked for their own ID card in the next step.',
    'Người từ đủ 18 tuổi sẽ cần CCCD của chính mình ở bước tiếp theo.',
  ],

  // Identity
  scanNID: ['Identity', 'Giấy tờ tùy thân'],
  nationalIdSubJourney: ['Scan your ID card', 'Chụp CMND/CCCD'],
  inputManually: ['Enter by hand', 'Nhập thủ công'],
  policyHolderNationalId: ['ID card number', 'Số CMND/CCCD'],
  policyHolderNidDateOfIssue: ['Date of issue', 'Ngày cấp'],
  policyHolderFullName: ['Full name', 'Họ và tên'],
  policyHolderDateOfBirth: ['Date of birth', 'Ngày sinh'],
  policyHolderGender: ['Gender', 'Giới tính'],
  policyHolderPassportNumber: ['Passport number', 'Số hộ chiếu'],
  insuredSection: ['The insured person', 'Người được bảo hiểm'],
  insuredFullName: ['Full name', 'Họ và tên'],
  insuredDateOfBirth: ['Date of birth', 'Ngày sinh'],
  insuredMemberDob: ['Date of birth', 'Ngày sinh'],
  insuredGender: ['Gender', 'Giới tính'],
  insuredNationalId: ['ID card number', 'Số CMND/CCCD'],
  insuredMobileNumber: ['Phone number', 'Số điện thoại'],
  insuredPassportNumber: ['Passport number', 'Số hộ chiếu'],

  policyHolderInformationSection: ['Policy holder', 'Chủ hợp đồng'],

  familyInformationSection: ['Your family', 'Gia đình bạn'],

  // Contact
  contactInformation: ['Contact', 'Thông tin liên hệ'],
  policyHolderMobileNumber: ['Phone number', 'Số điện thoại'],
  policyHolderEmail: ['Email', 'Email'],
  policyHolderCurrentAddress: ['Address', 'Địa chỉ'],

  policyHolderMobileNumber_confimation: ['Phone number', 'Số điện thoại'],
  policyHolderMobileNumber_esign: ['Phone number', 'Số điện thoại'],
  esignConfirmation: ['Your signature', 'Chữ ký của bạn'],
  coveredLocationInformation: ['Your home', 'Nơi ở của bạn'],
  businessPremisesInformation: ['Your shop', 'Cửa hàng của bạn'],
  coveredLocation: ['The household', 'Hộ gia đình'],
  householdCurrentAddress: ['Address of the household', 'Địa chỉ hộ gia đình'],

  permanentCurrentAddress: ['Permanent address', 'Địa chỉ thường trú'],
  isSamePermanentAddress: ['I live at this address.', 'Tôi đang sống tại địa chỉ này.'],
  policyHolderNationality: ['Nationality', 'Quốc tịch'],
  policyHolderOccupation: ['Occupation', 'Nghề nghiệp'],
  policyHolderJobTitle: ['Job title', 'Chức danh'],

  // Beneficiaries
  beneficiarySection: ['Beneficiary', 'Người thụ hưởng'],
  beneficiaryRelation: ['Who is it?', 'Mối quan hệ'],
  otherBeneficiaryRelation: ['Another relation', 'Mối quan hệ khác'],
  beneficiaryFullName: ['Full name', 'Họ và tên'],
  beneficiaryDateOfBirth: ['Date of birth', 'Ngày sinh'],
  beneficiaryGender: ['Gender', 'Giới tính'],
  beneficiaryNationalId: ['ID card number', 'Số CMND/CCCD'],
  beneficiaryBirthCertificate: ['Birth certificate', 'Số giấy khai sinh'],
  beneficiaryPermanentCurrentAddress: ['Permanent address', 'Địa chỉ thường trú'],

  beneficiaryCompensationDescription: [
    'Together they receive the whole sum.',
    'Hai người thụ hưởng cùng nhận toàn bộ số tiền.',
  ],
  beneficiaryCompensationWarning: [
    'Both shares add up to <b>100%</b>.',
    'Tổng tỷ lệ của hai người là <b>100%</b>.',
  ],
  beneficiaryCompensationRatio: ['Share', 'Tỷ lệ'],
  beneficiaries: ['Beneficiaries', 'Số người thụ hưởng'],

  // Further people
  employeesInformation: ['Who works for you?', 'Nhân viên của bạn'],
  groupBusinessMembersInformation: ['Insured persons', 'Danh sách người được bảo hiểm'],
  familyMembersInformation: ['Insured persons', 'Danh sách người được bảo hiểm'],
  medicalHealthInformation: ['Your health', 'Sức khỏe của bạn'],
  groupMembersInformationSection: ['Who else is insured?', 'Những người được bảo hiểm khác'],
  familyMembersInformationSection: ['Who else is travelling?', 'Thành viên gia đình đi cùng'],
  beneficiaryInformation: ['Beneficiaries', 'Người thụ hưởng'],
  insuredMemberSection: ['Insured persons', 'Người được bảo hiểm'],
  insuredMemberReview: ['Insured persons', 'Người được bảo hiểm'],
  relationOfMember: ['Relationship to you', 'Mối quan hệ với bạn'],
  informationOfInsured: ['Insured person', 'Người được bảo hiểm'],

  // Vehicles
  scanMRC: ['Registration certificate', 'Giấy đăng ký xe'],
  mrcSubJourney: ['Scan the certificate', 'Chụp giấy đăng ký xe'],
  mrcOwnerFullName: ['Owner', 'Chủ xe'],
  inputManual: ['Enter by hand', 'Nhập thủ công'],
  registerInformationSection: ['Your motorbike', 'Thông tin xe'],
  purchaseInvoice: ['Purchase invoice', 'Hóa đơn mua xe'],
  purchaseInvoicePhotoLink: ['Photo of the invoice', 'Ảnh hóa đơn'],
  invoiceOwnerFullName: ['Buyer', 'Người mua xe'],
  mrcPurchasedDate: ['Bought on', 'Ngày mua'],
  addressOnMRC: ['Address on the certificate', 'Địa chỉ trên giấy đăng ký xe'],
  selectYourProtectionPlan: ['For how long?', 'Thời hạn bảo hiểm'],
  selectYourProtectionPlanCar: ['For how long?', 'Thời hạn bảo hiểm'],
  warning: ['For motorbikes below 175 cc only.', 'Chỉ dành cho xe dưới 175 phân khối.'],
  scanVehicleImage: ['Photograph your car', 'Chụp hình xe'],
  photo1: ['Photos', 'Hình ảnh'],
  verifyPropertyProgress: ['Appraisal', 'Giám định'],
  policyInformationVerify: ['Your policy', 'Hợp đồng của bạn'],
  nameOfBusinessPremises: ['Name of the shop', 'Tên cửa hàng'],
  taxCodeBusinessRegistrationCertificateNumber: ['Tax code', 'Mã số thuế'],
  questionTypeOfBusiness: ['What do you sell?', 'Bạn kinh doanh gì?'],
  locationOfBusinessPremises: ['Address of the shop', 'Địa chỉ cửa hàng'],
  mrcPlateNumber: ['Number plate', 'Biển số xe'],
  mrcChassisNumber: ['Chassis number', 'Số khung'],
  mrcEngineNumber: ['Engine number', 'Số máy'],
  chassisNumberButton: ['No number plate yet', 'Xe chưa có biển số'],
  plateNumberButton: ['Enter the number plate', 'Nhập biển số xe'],
  mrcBrand: ['Brand', 'Hãng xe'],
  mrcModel: ['Model', 'Mẫu xe'],
  mrcCc: ['Engine size', 'Dung tích xi-lanh'],
  mrcBrandCar: ['Brand', 'Hãng xe'],
  mrcModelCodeCar: ['Model', 'Dòng xe'],
  yearOfManufacturer: ['Year of manufacture', 'Năm sản xuất'],
  mrcNumberOfSeats: ['Number of seats', 'Số chỗ ngồi'],
  purposeOfUsingVehicle: ['Purpose', 'Mục đích sử dụng'],
  pickupOrMinivan: ['Is it a pickup or a van?', 'Xe là bán tải hay xe van?'],
  engineType: ['Type of engine', 'Loại động cơ'],
  registeredBusinessType: ['Type of business', 'Loại hình kinh doanh'],
  estimateValueOfVehicle: ['Value of the car', 'Giá trị xe'],

  duration: ['Duration', 'Thời hạn'],
  whatsIncludedForCTPLCAR: ['What is included', 'Quyền lợi bảo hiểm'],
  whatsIncludedForMSIG: ['What is included', 'Quyền lợi bảo hiểm'],
  riderSection: ['Riders', 'Quyền lợi bổ sung'],
  paymentSummarySection: ['Insurance premium', 'Phí bảo hiểm'],

  // Phones
  propertyInformationForCSP: ['Your phone', 'Thông tin điện thoại'],
  propertyBrand: ['Brand', 'Hãng'],
  propertyModel: ['Model', 'Tên máy'],
  propertyImei: ['IMEI number', 'Số IMEI'],
  scanPaymentInvoice: ['Invoice', 'Hóa đơn mua máy'],

  // Trips
  tripInformationSection: ['Your trip', 'Thông tin chuyến đi'],
  tripInformation: ['Your trip', 'Thông tin chuyến đi'],
  tripInformationWarning: [
    'Pay at least two hours before you depart.',
    'Vui lòng thanh toán ít nhất hai giờ trước khi khởi hành.',
  ],
  travelType: ['Who travels', 'Loại hình du lịch'],
  tripDuration: ['Dates', 'Thời gian'],
  destinationCountry: ['Destination', 'Điểm đến'],

  // Health declaration
  disclaimer: [
    'Answer truthfully: the insurer relies on it when you claim.',
    'Vui lòng trả lời trung thực để quyền lợi bồi thường của bạn được bảo đảm.',
  ],
  healthQuestionSection: ['{%s%} questions about health', '{%s%} câu hỏi về sức khỏe'],
  healthDeclareInformation: ['Health declaration', 'Tờ khai sức khỏe'],
  heightAndWeightInformation: ['Height and weight', 'Chiều cao và cân nặng'],
  heightNumber: ['Height', 'Chiều cao'],
  weightNumber: ['Weight', 'Cân nặng'],
  bloodPressureSection: ['Blood pressure', 'Huyết áp'],
  isDontKnowBloodPressure: ['I don’t know my blood pressure.', 'Tôi không biết huyết áp của mình.'],
  bloodPressure: ['Blood pressure', 'Huyết áp'],
  questionnaire1: [
    'Has the insured person been in hospital or had an operation in the last <b>12 months</b>?',
    'Trong <b>12 tháng</b> qua, người được bảo hiểm có nằm viện hoặc phẫu thuật không?',
  ],
  questionnaire2: [
    'Is the insured person being treated for <b>cancer, a heart disease or a stroke</b>, or were they ever?',
    'Người được bảo hiểm đã từng hoặc đang điều trị <b>ung thư, bệnh tim hoặc đột quỵ</b> không?',
  ],
  questionnaire3: [
    'Has an insurer refused to insure this person?',
    'Người được bảo hiểm đã từng bị công ty bảo hiểm nào từ chối không?',
  ],

  // Review
  policyHolderInformation: ['Policy holder', 'Chủ hợp đồng'],
  insuredInformation: ['Insured person', 'Người được bảo hiểm'],
  groupMembersInformation: ['Insured persons', 'Danh sách người được bảo hiểm'],
  motorbikeInformation: ['Your vehicle', 'Thông tin xe'],
  propertyInformation: ['Your phone', 'Thông tin điện thoại'],
  policyInformation: ['Policy', 'Thông tin hợp đồng'],
  sumInsured: ['Sum insured', 'Số tiền bảo hiểm'],
  insuredPeriod: ['Insured period', 'Thời hạn bảo hiểm'],
  premium: ['Premium', 'Phí bảo hiểm'],
  agentCode: ['Referral code or agent code', 'Mã giới thiệu hoặc mã nhân viên'],
  whatsIncluded: ['What is included', 'Quyền lợi bảo hiểm'],
  illustrationInformation: ['Illustration', 'Minh họa quyền lợi'],
  noticeInformationSection: ['Consultation', 'Tư vấn'],
  checkBoxSection: ['Your consent', 'Xác nhận'],
  isInformationConfirmed: [
    'What I have told is true and complete.',
    'Tôi xác nhận thông tin trên là đúng và đầy đủ.',
  ],
  isAgreeWithPVI: [
    'I agree that PVI keeps my health data for <b>five years</b>.',
    'Tôi đồng ý để PVI lưu dữ liệu sức khỏe của tôi trong <b>năm năm</b>.',
  ],
  isAgreeWithChubbConsent: [
    'I agree to the insurer’s use of my data.',
    'Tôi đồng ý để công ty bảo hiểm sử dụng dữ liệu của tôi.',
  ],
  isHospitalList: [
    'I know the <b>hospitals that are not covered</b>.',
    'Tôi đã biết <b>danh sách bệnh viện không được bảo hiểm</b>.',
  ],
  isAgreeTNC: ['I agree to the terms and conditions.', 'Tôi đồng ý với điều khoản và điều kiện.'],

  // Payment
  paymentOnline: ['Pay online', 'Thanh toán trực tuyến'],
  fecrc: ['Instalments', 'Trả góp'],
  checkoutWarning: [
    'Nothing can be changed once you have paid.',
    'Thông tin không thể thay đổi sau khi thanh toán.',
  ],
  esignWarning: [
    'Your signature counts until <b>{{expirePaymentDate}}</b>.',
    'Chữ ký của bạn có hiệu lực đến <b>{{expirePaymentDate}}</b>.',
  ],
  paymentCash: ['Pay in cash', 'Thanh toán tiền mặt'],
  payoo: ['Card or bank account', 'Thẻ hoặc tài khoản ngân hàng'],
  momoGw: ['MoMo', 'MoMo'],
  smpGw: ['SmartPay', 'SmartPay'],
  vpTransfer: ['Bank transfer', 'Chuyển khoản'],
  cash: ['At a payment point', 'Tại điểm thu hộ'],
  cashAgent: ['To your agent', 'Nộp cho nhân viên thu hộ'],
}
