/**
 * Supplies the invitation text to share, with [deepLink] and [referralCode] left in it as literal
 * placeholders.
 */
export default {
  mgmContentShare:
    'Mình đang dùng Tavaro24 để mua và quản lý bảo hiểm. Bạn tải ứng dụng tại [deepLink] và nhập mã [referralCode] để được giảm 10% cho hợp đồng đầu tiên nhé!',
}
