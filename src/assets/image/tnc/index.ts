// Written by scripts/pictures/draw.mjs.
import page_10005_ENs_1 from './products/10005/en/10005-en-0.svg'
import page_10005_ENs_2 from './products/10005/en/10005-en-1.svg'
import page_10005_ENs_3 from './products/10005/en/10005-en-2.svg'
import page_10005_ENs_4 from './products/10005/en/10005-en-3.svg'
import page_10005_ENs_5 from './products/10005/en/10005-en-4.svg'
import page_10005_ENs_6 from './products/10005/en/10005-en-5.svg'
import page_10005_ENs_7 from './products/10005/en/10005-en-6.svg'
import page_10005_ENs_8 from './products/10005/en/10005-en-7.svg'
import page_10005_VIs_1 from './products/10005/vi/10005-vi-0.svg'
import page_10005_VIs_2 from './products/10005/vi/10005-vi-1.svg'
import page_10005_VIs_3 from './products/10005/vi/10005-vi-2.svg'
import page_10005_VIs_4 from './products/10005/vi/10005-vi-3.svg'
import page_10005_VIs_5 from './products/10005/vi/10005-vi-4.svg'
import page_10005_VIs_6 from './products/10005/vi/10005-vi-5.svg'
import page_10005_VIs_7 from './products/10005/vi/10005-vi-6.svg'
import page_10005_VIs_8 from './products/10005/vi/10005-vi-7.svg'
import page_30001_ENs_1 from './products/30001/en/30001-0-v2-en.svg'
import page_30001_ENs_2 from './products/30001/en/30001-1-v2-en.svg'
import page_30001_ENs_3 from './products/30001/en/30001-2-v2-en.svg'
import page_30001_ENs_4 from './products/30001/en/30001-3-v2-en.svg'
import page_30001_ENs_5 from './products/30001/en/30001-4-v2-en.svg'
import page_30001_ENs_6 from './products/30001/en/30001-5-v2-en.svg'
import page_30001_ENs_7 from './products/30001/en/30001-6-v2-en.svg'
import page_30001_VIs_1 from './products/30001/vi/30001-0-v2-vi.svg'
import page_30001_VIs_2 from './products/30001/vi/30001-1-v2-vi.svg'
import page_30001_VIs_3 from './products/30001/vi/30001-2-v2-vi.svg'
import page_30001_VIs_4 from './products/30001/vi/30001-3-v2-vi.svg'
import page_30001_VIs_5 from './products/30001/vi/30001-4-v2-vi.svg'
import page_30001_VIs_6 from './products/30001/vi/30001-5-v2-vi.svg'
import page_30001_VIs_7 from './products/30001/vi/30001-6-v2-vi.svg'
import page_30001_VIs_8 from './products/30001/vi/30001-7-v2-vi.svg'
import page_30002_SAME_EN_VI_1 from './products/30002/30002-0-v2.svg'
import page_30002_SAME_EN_VI_2 from './products/30002/30002-1-v2.svg'
import page_30002_SAME_EN_VI_3 from './products/30002/30002-2-v2.svg'
import page_30002_SAME_EN_VI_4 from './products/30002/30002-3-v2.svg'
import page_30002_SAME_EN_VI_5 from './products/30002/30002-4-v2.svg'
import page_30002_SAME_EN_VI_6 from './products/30002/30002-5-v2.svg'
import page_30002_SAME_EN_VI_7 from './products/30002/30002-6-v2.svg'
import page_30002_SAME_EN_VI_8 from './products/30002/30002-7-v2.svg'
import page_30002_SAME_EN_VI_9 from './products/30002/30002-8-v2.svg'
import page_VODADEDA_SAME_EN_VI_1 from './products/VODADEDA/SKGD-vi-0.svg'
import page_VODADEDA_SAME_EN_VI_2 from './products/VODADEDA/SKGD-vi-1.svg'
import page_VODADEDA_SAME_EN_VI_3 from './products/VODADEDA/SKGD-vi-2.svg'
import page_VODADEDA_SAME_EN_VI_4 from './products/VODADEDA/SKGD-vi-3.svg'
import page_VODADEDA_SAME_EN_VI_5 from './products/VODADEDA/SKGD-vi-4.svg'
import page_VODADEDA_SAME_EN_VI_6 from './products/VODADEDA/SKGD-vi-5.svg'
import page_VODADEDA_SAME_EN_VI_7 from './products/VODADEDA/SKGD-vi-6.svg'
import page_VODADEDA_SAME_EN_VI_8 from './products/VODADEDA/SKGD-vi-7.svg'
import page_30005_ENs_1 from './products/30005/en/30005-1-v2-en.svg'
import page_30005_ENs_2 from './products/30005/en/30005-2-v2-en.svg'
import page_30005_ENs_3 from './products/30005/en/30005-3-v2-en.svg'
import page_30005_ENs_4 from './products/30005/en/30005-4-v2-en.svg'
import page_30005_ENs_5 from './products/30005/en/30005-5-v2-en.svg'
import page_30005_ENs_6 from './products/30005/en/30005-6-v2-en.svg'
import page_30005_VIs_1 from './products/30005/vi/30005-1-v2-vi.svg'
import page_30005_VIs_2 from './products/30005/vi/30005-2-v2-vi.svg'
import page_30005_VIs_3 from './products/30005/vi/30005-3-v2-vi.svg'
import page_30005_VIs_4 from './products/30005/vi/30005-4-v2-vi.svg'
import page_30005_VIs_5 from './products/30005/vi/30005-5-v2-vi.svg'
import page_30005_VIs_6 from './products/30005/vi/30005-6-v2-vi.svg'

/**
 * Each entry pairs the picture of a page with a label that gives a passage of the terms as text.
 * The order counts, because passages run on from page to page: the third label ends with the start
 * of cover, and the fourth goes on with waiting periods under the same heading. Names count from 1
 * but files from 0, so page_10005_ENs_1 is 10005-en-0.svg and page_10005_ENs_8 is 10005-en-7.svg.
 * The apostrophes in the fourth label are typographic; a straight one would end the single-quoted
 * string unless escaped. A further page needs an import and an entry at its place.
 */
export const TNC_10005_ENs = [
  {
    source: page_10005_ENs_1,
    label:
      'How to read these terms. These terms hold for everybody who has this insurance. Your policy tells what holds for you: who is insured, from when until when, and for how much.',
  },
  {
    source: page_10005_ENs_2,
    label:
      'Words in these terms. The policy holder is who buys the policy and pays for it. An insured person is somebody whom the policy protects. The premium is what the policy costs. The sum insured is the most that it pays. During a waiting period a benefit is not paid yet.',
  },
  {
    source: page_10005_ENs_3,
    label:
      'What the insurer pays. The insurer pays the benefits that your policy names, up to the sum insured. A benefit with a limit of its own is paid up to that limit. When cover begins and ends. Cover begins at the time that your policy names, once the premium is paid.',
  },
  {
    source: page_10005_ENs_4,
    label:
      'Some benefits begin after a waiting period. Your policy tells how long it is. Renew in time if you want to stay insured. What is not covered. The insurer doesn’t pay for what your policy excludes. Read the exclusions before you buy, and ask us if one of them isn’t clear to you.',
  },
  {
    source: page_10005_ENs_5,
    label:
      'What you take care of. Answer all questions truthfully: the insurer relies on them. Pay the premium by the day on which it is due. Tell us when your address or your phone number changes. If something happens. Get help first: your health matters more than any form.',
  },
  {
    source: page_10005_ENs_6,
    label:
      'Then tell us as soon as you can, and ask for a receipt for everything that you pay. How to claim. Open your policy in the app, start a claim and tell what has happened. Photograph every page of your documents, and keep the originals. The app shows you what becomes of your claim.',
  },
  {
    source: page_10005_ENs_7,
    label:
      'Who receives the money. The insurer pays the insured person, or whom the policy names as beneficiary. Check the account number before you send a claim. If you want to cancel. Your policy tells until when you can cancel it, and what is paid back to you.',
  },
  {
    source: page_10005_ENs_8,
    label:
      'Your data. The insurer needs your data to insure you and to settle your claims. You may ask to see your data and to have them corrected. If you disagree. Ask the insurer to look at its decision again, and add whatever speaks for you.',
  },
]
/**
 * These eight entries break at the same places as the English ones, so an index means the same
 * passage in both lists: index 4, for example, holds the duties of the insured and the advice to
 * get help first. That is true of this product, but not of 30001 or 30005. The labels are word for
 * word those of TNC_30001_VIs and TNC_VODADEDA_SAME_EN_VI, and only the sources differ. Nothing
 * shares the text between the lists, so a new wording has to be entered in each of them. The
 * Vietnamese lists of 30002 and 30005 carry the same sentences, divided differently.
 */
export const TNC_10005_VIs = [
  {
    source: page_10005_VIs_1,
    label:
      'Cách đọc điều khoản này. Điều khoản này áp dụng cho mọi người tham gia sản phẩm bảo hiểm này. Hợp đồng của bạn ghi rõ ai được bảo hiểm, trong thời gian nào và với số tiền bao nhiêu.',
  },
  {
    source: page_10005_VIs_2,
    label:
      'Giải thích từ ngữ. Chủ hợp đồng là người mua bảo hiểm và thanh toán phí. Người được bảo hiểm là người được hợp đồng bảo vệ. Phí bảo hiểm là giá của hợp đồng. Số tiền bảo hiểm là mức chi trả tối đa. Trong thời gian chờ, quyền lợi chưa được chi trả.',
  },
  {
    source: page_10005_VIs_3,
    label:
      'Công ty bảo hiểm chi trả những gì. Công ty bảo hiểm chi trả các quyền lợi ghi trên hợp đồng, trong phạm vi số tiền bảo hiểm. Quyền lợi có hạn mức riêng được chi trả đến hết hạn mức đó. Thời điểm bắt đầu và kết thúc. Bảo hiểm có hiệu lực từ thời điểm ghi trên hợp đồng, sau khi phí được thanh toán đủ.',
  },
  {
    source: page_10005_VIs_4,
    label:
      'Một số quyền lợi có thời gian chờ. Thời gian này được ghi trên hợp đồng. Hãy tái tục đúng hạn nếu bạn muốn tiếp tục được bảo hiểm. Những gì không được bảo hiểm. Công ty bảo hiểm không chi trả cho các trường hợp loại trừ ghi trên hợp đồng. Hãy đọc kỹ các điểm loại trừ trước khi mua và hỏi chúng tôi nếu có điểm nào chưa rõ ràng.',
  },
  {
    source: page_10005_VIs_5,
    label:
      'Trách nhiệm của bạn. Trả lời trung thực mọi câu hỏi vì công ty bảo hiểm dựa vào đó. Thanh toán phí bảo hiểm đúng hạn. Báo cho chúng tôi khi địa chỉ hoặc số điện thoại của bạn thay đổi. Khi có sự cố. Hãy tìm sự trợ giúp trước tiên: sức khỏe của bạn quan trọng hơn mọi giấy tờ.',
  },
  {
    source: page_10005_VIs_6,
    label:
      'Sau đó, báo cho chúng tôi sớm nhất có thể và lấy hóa đơn cho mọi khoản bạn thanh toán. Cách yêu cầu bồi thường. Mở hợp đồng trong ứng dụng, tạo yêu cầu bồi thường và cho biết sự việc. Chụp từng trang chứng từ và giữ lại bản gốc. Bạn có thể theo dõi yêu cầu bồi thường ngay trong ứng dụng.',
  },
  {
    source: page_10005_VIs_7,
    label:
      'Ai nhận tiền bồi thường. Công ty bảo hiểm chi trả cho người được bảo hiểm hoặc người thụ hưởng ghi trên hợp đồng. Hãy kiểm tra số tài khoản trước khi gửi yêu cầu bồi thường. Nếu bạn muốn hủy hợp đồng. Hợp đồng ghi rõ bạn có thể hủy đến khi nào và được hoàn phí bao nhiêu.',
  },
  {
    source: page_10005_VIs_8,
    label:
      'Dữ liệu của bạn. Công ty bảo hiểm cần dữ liệu của bạn để cấp hợp đồng và giải quyết bồi thường. Bạn có thể yêu cầu xem và chỉnh sửa dữ liệu của mình. Nếu bạn không đồng ý. Hãy yêu cầu công ty bảo hiểm xem xét lại quyết định và bổ sung chứng từ của bạn.',
  },
]
/**
 * The English text of 10005 is spread here over seven pages instead of eight, and the Vietnamese
 * list of this product has eight. An index therefore can't be carried from one language to the
 * other. At index 1 this list runs from the insured person to what the insurer pays, while the
 * Vietnamese one holds the definitions alone. At index 6 this list ends with the user's data,
 * while the Vietnamese one is still at who receives the money and reaches the data at index 7.
 * Whoever counts pages has to take the length of the list that is shown.
 */
export const TNC_30001_ENs = [
  {
    source: page_30001_ENs_1,
    label:
      'How to read these terms. These terms hold for everybody who has this insurance. Your policy tells what holds for you: who is insured, from when until when, and for how much. Words in these terms. The policy holder is who buys the policy and pays for it.',
  },
  {
    source: page_30001_ENs_2,
    label:
      'An insured person is somebody whom the policy protects. The premium is what the policy costs. The sum insured is the most that it pays. During a waiting period a benefit is not paid yet. What the insurer pays. The insurer pays the benefits that your policy names, up to the sum insured. A benefit with a limit of its own is paid up to that limit.',
  },
  {
    source: page_30001_ENs_3,
    label:
      'When cover begins and ends. Cover begins at the time that your policy names, once the premium is paid. Some benefits begin after a waiting period. Your policy tells how long it is. Renew in time if you want to stay insured. What is not covered. The insurer doesn’t pay for what your policy excludes.',
  },
  {
    source: page_30001_ENs_4,
    label:
      'Read the exclusions before you buy, and ask us if one of them isn’t clear to you. What you take care of. Answer all questions truthfully: the insurer relies on them. Pay the premium by the day on which it is due. Tell us when your address or your phone number changes.',
  },
  {
    source: page_30001_ENs_5,
    label:
      'If something happens. Get help first: your health matters more than any form. Then tell us as soon as you can, and ask for a receipt for everything that you pay. How to claim. Open your policy in the app, start a claim and tell what has happened. Photograph every page of your documents, and keep the originals.',
  },
  {
    source: page_30001_ENs_6,
    label:
      'The app shows you what becomes of your claim. Who receives the money. The insurer pays the insured person, or whom the policy names as beneficiary. Check the account number before you send a claim. If you want to cancel. Your policy tells until when you can cancel it, and what is paid back to you.',
  },
  {
    source: page_30001_ENs_7,
    label:
      'Your data. The insurer needs your data to insure you and to settle your claims. You may ask to see your data and to have them corrected. If you disagree. Ask the insurer to look at its decision again, and add whatever speaks for you.',
  },
]
/**
 * The eighth entry has no English counterpart: TNC_30001_ENs[7] is undefined, and reading its
 * source would throw. File numbers again lie one below the names, but stand before the version and
 * the language, so page_30001_VIs_8 is 30001-7-v2-vi.svg. Several pages open in the middle of a
 * topic. The fourth starts with waiting periods, which belong to the heading on the third, and the
 * sixth starts with "then", which follows the advice at the end of the fifth. Swapped entries
 * would break these sentences apart without any error from the compiler, as all entries have the
 * same shape.
 */
export const TNC_30001_VIs = [
  {
    source: page_30001_VIs_1,
    label:
      'Cách đọc điều khoản này. Điều khoản này áp dụng cho mọi người tham gia sản phẩm bảo hiểm này. Hợp đồng của bạn ghi rõ ai được bảo hiểm, trong thời gian nào và với số tiền bao nhiêu.',
  },
  {
    source: page_30001_VIs_2,
    label:
      'Giải thích từ ngữ. Chủ hợp đồng là người mua bảo hiểm và thanh toán phí. Người được bảo hiểm là người được hợp đồng bảo vệ. Phí bảo hiểm là giá của hợp đồng. Số tiền bảo hiểm là mức chi trả tối đa. Trong thời gian chờ, quyền lợi chưa được chi trả.',
  },
  {
    source: page_30001_VIs_3,
    label:
      'Công ty bảo hiểm chi trả những gì. Công ty bảo hiểm chi trả các quyền lợi ghi trên hợp đồng, trong phạm vi số tiền bảo hiểm. Quyền lợi có hạn mức riêng được chi trả đến hết hạn mức đó. Thời điểm bắt đầu và kết thúc. Bảo hiểm có hiệu lực từ thời điểm ghi trên hợp đồng, sau khi phí được thanh toán đủ.',
  },
  {
    source: page_30001_VIs_4,
    label:
      'Một số quyền lợi có thời gian chờ. Thời gian này được ghi trên hợp đồng. Hãy tái tục đúng hạn nếu bạn muốn tiếp tục được bảo hiểm. Những gì không được bảo hiểm. Công ty bảo hiểm không chi trả cho các trường hợp loại trừ ghi trên hợp đồng. Hãy đọc kỹ các điểm loại trừ trước khi mua và hỏi chúng tôi nếu có điểm nào chưa rõ ràng.',
  },
  {
    source: page_30001_VIs_5,
    label:
      'Trách nhiệm của bạn. Trả lời trung thực mọi câu hỏi vì công ty bảo hiểm dựa vào đó. Thanh toán phí bảo hiểm đúng hạn. Báo cho chúng tôi khi địa chỉ hoặc số điện thoại của bạn thay đổi. Khi có sự cố. Hãy tìm sự trợ giúp trước tiên: sức khỏe của bạn quan trọng hơn mọi giấy tờ.',
  },
  {
    source: page_30001_VIs_6,
    label:
      'Sau đó, báo cho chúng tôi sớm nhất có thể và lấy hóa đơn cho mọi khoản bạn thanh toán. Cách yêu cầu bồi thường. Mở hợp đồng trong ứng dụng, tạo yêu cầu bồi thường và cho biết sự việc. Chụp từng trang chứng từ và giữ lại bản gốc. Bạn có thể theo dõi yêu cầu bồi thường ngay trong ứng dụng.',
  },
  {
    source: page_30001_VIs_7,
    label:
      'Ai nhận tiền bồi thường. Công ty bảo hiểm chi trả cho người được bảo hiểm hoặc người thụ hưởng ghi trên hợp đồng. Hãy kiểm tra số tài khoản trước khi gửi yêu cầu bồi thường. Nếu bạn muốn hủy hợp đồng. Hợp đồng ghi rõ bạn có thể hủy đến khi nào và được hoàn phí bao nhiêu.',
  },
  {
    source: page_30001_VIs_8,
    label:
      'Dữ liệu của bạn. Công ty bảo hiểm cần dữ liệu của bạn để cấp hợp đồng và giải quyết bồi thường. Bạn có thể yêu cầu xem và chỉnh sửa dữ liệu của mình. Nếu bạn không đồng ý. Hãy yêu cầu công ty bảo hiểm xem xét lại quyết định và bổ sung chứng từ của bạn.',
  },
]
/**
 * One list without a language in its file names, so there is no second list to choose; its labels
 * are in Vietnamese. With nine pages it is the longest here, and page_30002_SAME_EN_VI_9 is
 * 30002-8-v2.svg. The additional page comes from a different division of the same text: the start
 * of cover and the waiting periods share index 3, where TNC_10005_VIs splits them between index 2
 * and index 3. Claiming has index 6 to itself, and the user's data move to index 8. The duties
 * still cross a page: they begin at the end of index 4 and go on at index 5.
 */
export const TNC_30002_SAME_EN_VI = [
  {
    source: page_30002_SAME_EN_VI_1,
    label:
      'Cách đọc điều khoản này. Điều khoản này áp dụng cho mọi người tham gia sản phẩm bảo hiểm này. Hợp đồng của bạn ghi rõ ai được bảo hiểm, trong thời gian nào và với số tiền bao nhiêu.',
  },
  {
    source: page_30002_SAME_EN_VI_2,
    label:
      'Giải thích từ ngữ. Chủ hợp đồng là người mua bảo hiểm và thanh toán phí. Người được bảo hiểm là người được hợp đồng bảo vệ. Phí bảo hiểm là giá của hợp đồng. Số tiền bảo hiểm là mức chi trả tối đa. Trong thời gian chờ, quyền lợi chưa được chi trả.',
  },
  {
    source: page_30002_SAME_EN_VI_3,
    label:
      'Công ty bảo hiểm chi trả những gì. Công ty bảo hiểm chi trả các quyền lợi ghi trên hợp đồng, trong phạm vi số tiền bảo hiểm. Quyền lợi có hạn mức riêng được chi trả đến hết hạn mức đó.',
  },
  {
    source: page_30002_SAME_EN_VI_4,
    label:
      'Thời điểm bắt đầu và kết thúc. Bảo hiểm có hiệu lực từ thời điểm ghi trên hợp đồng, sau khi phí được thanh toán đủ. Một số quyền lợi có thời gian chờ. Thời gian này được ghi trên hợp đồng. Hãy tái tục đúng hạn nếu bạn muốn tiếp tục được bảo hiểm.',
  },
  {
    source: page_30002_SAME_EN_VI_5,
    label:
      'Những gì không được bảo hiểm. Công ty bảo hiểm không chi trả cho các trường hợp loại trừ ghi trên hợp đồng. Hãy đọc kỹ các điểm loại trừ trước khi mua và hỏi chúng tôi nếu có điểm nào chưa rõ ràng. Trách nhiệm của bạn. Trả lời trung thực mọi câu hỏi vì công ty bảo hiểm dựa vào đó.',
  },
  {
    source: page_30002_SAME_EN_VI_6,
    label:
      'Thanh toán phí bảo hiểm đúng hạn. Báo cho chúng tôi khi địa chỉ hoặc số điện thoại của bạn thay đổi. Khi có sự cố. Hãy tìm sự trợ giúp trước tiên: sức khỏe của bạn quan trọng hơn mọi giấy tờ. Sau đó, báo cho chúng tôi sớm nhất có thể và lấy hóa đơn cho mọi khoản bạn thanh toán.',
  },
  {
    source: page_30002_SAME_EN_VI_7,
    label:
      'Cách yêu cầu bồi thường. Mở hợp đồng trong ứng dụng, tạo yêu cầu bồi thường và cho biết sự việc. Chụp từng trang chứng từ và giữ lại bản gốc. Bạn có thể theo dõi yêu cầu bồi thường ngay trong ứng dụng.',
  },
  {
    source: page_30002_SAME_EN_VI_8,
    label:
      'Ai nhận tiền bồi thường. Công ty bảo hiểm chi trả cho người được bảo hiểm hoặc người thụ hưởng ghi trên hợp đồng. Hãy kiểm tra số tài khoản trước khi gửi yêu cầu bồi thường. Nếu bạn muốn hủy hợp đồng. Hợp đồng ghi rõ bạn có thể hủy đến khi nào và được hoàn phí bao nhiêu.',
  },
  {
    source: page_30002_SAME_EN_VI_9,
    label:
      'Dữ liệu của bạn. Công ty bảo hiểm cần dữ liệu của bạn để cấp hợp đồng và giải quyết bồi thường. Bạn có thể yêu cầu xem và chỉnh sửa dữ liệu của mình. Nếu bạn không đồng ý. Hãy yêu cầu công ty bảo hiểm xem xét lại quyết định và bổ sung chứng từ của bạn.',
  },
]
/**
 * Folder and files go by different names here: page_VODADEDA_SAME_EN_VI_1 is SKGD-vi-0.svg in the
 * folder VODADEDA, so a search for one name doesn't find the other. The numbers lie one below
 * those of the names, up to SKGD-vi-7.svg for the eighth page. The labels equal those of
 * TNC_10005_VIs entry by entry, which means that a source taken from the wrong product can't be
 * noticed by its text; only the picture tells them apart. As with 30002, this one list is all
 * there is for the product, and its labels are in Vietnamese.
 */
export const TNC_VODADEDA_SAME_EN_VI = [
  {
    source: page_VODADEDA_SAME_EN_VI_1,
    label:
      'Cách đọc điều khoản này. Điều khoản này áp dụng cho mọi người tham gia sản phẩm bảo hiểm này. Hợp đồng của bạn ghi rõ ai được bảo hiểm, trong thời gian nào và với số tiền bao nhiêu.',
  },
  {
    source: page_VODADEDA_SAME_EN_VI_2,
    label:
      'Giải thích từ ngữ. Chủ hợp đồng là người mua bảo hiểm và thanh toán phí. Người được bảo hiểm là người được hợp đồng bảo vệ. Phí bảo hiểm là giá của hợp đồng. Số tiền bảo hiểm là mức chi trả tối đa. Trong thời gian chờ, quyền lợi chưa được chi trả.',
  },
  {
    source: page_VODADEDA_SAME_EN_VI_3,
    label:
      'Công ty bảo hiểm chi trả những gì. Công ty bảo hiểm chi trả các quyền lợi ghi trên hợp đồng, trong phạm vi số tiền bảo hiểm. Quyền lợi có hạn mức riêng được chi trả đến hết hạn mức đó. Thời điểm bắt đầu và kết thúc. Bảo hiểm có hiệu lực từ thời điểm ghi trên hợp đồng, sau khi phí được thanh toán đủ.',
  },
  {
    source: page_VODADEDA_SAME_EN_VI_4,
    label:
      'Một số quyền lợi có thời gian chờ. Thời gian này được ghi trên hợp đồng. Hãy tái tục đúng hạn nếu bạn muốn tiếp tục được bảo hiểm. Những gì không được bảo hiểm. Công ty bảo hiểm không chi trả cho các trường hợp loại trừ ghi trên hợp đồng. Hãy đọc kỹ các điểm loại trừ trước khi mua và hỏi chúng tôi nếu có điểm nào chưa rõ ràng.',
  },
  {
    source: page_VODADEDA_SAME_EN_VI_5,
    label:
      'Trách nhiệm của bạn. Trả lời trung thực mọi câu hỏi vì công ty bảo hiểm dựa vào đó. Thanh toán phí bảo hiểm đúng hạn. Báo cho chúng tôi khi địa chỉ hoặc số điện thoại của bạn thay đổi. Khi có sự cố. Hãy tìm sự trợ giúp trước tiên: sức khỏe của bạn quan trọng hơn mọi giấy tờ.',
  },
  {
    source: page_VODADEDA_SAME_EN_VI_6,
    label:
      'Sau đó, báo cho chúng tôi sớm nhất có thể và lấy hóa đơn cho mọi khoản bạn thanh toán. Cách yêu cầu bồi thường. Mở hợp đồng trong ứng dụng, tạo yêu cầu bồi thường và cho biết sự việc. Chụp từng trang chứng từ và giữ lại bản gốc. Bạn có thể theo dõi yêu cầu bồi thường ngay trong ứng dụng.',
  },
  {
    source: page_VODADEDA_SAME_EN_VI_7,
    label:
      'Ai nhận tiền bồi thường. Công ty bảo hiểm chi trả cho người được bảo hiểm hoặc người thụ hưởng ghi trên hợp đồng. Hãy kiểm tra số tài khoản trước khi gửi yêu cầu bồi thường. Nếu bạn muốn hủy hợp đồng. Hợp đồng ghi rõ bạn có thể hủy đến khi nào và được hoàn phí bao nhiêu.',
  },
  {
    source: page_VODADEDA_SAME_EN_VI_8,
    label:
      'Dữ liệu của bạn. Công ty bảo hiểm cần dữ liệu của bạn để cấp hợp đồng và giải quyết bồi thường. Bạn có thể yêu cầu xem và chỉnh sửa dữ liệu của mình. Nếu bạn không đồng ý. Hãy yêu cầu công ty bảo hiểm xem xét lại quyết định và bổ sung chứng từ của bạn.',
  },
]
/**
 * Here the files count from 1 like the names, so page_30005_ENs_1 is 30005-1-v2-en.svg, and the
 * shift by one that holds for the other products must not be applied. The index in the list still
 * starts at 0, which puts file 6 at index 5. Six pages carry the text that 10005 spreads over
 * eight, so the cuts fall inside topics: the third label ends after the first duty and the fourth
 * goes on with paying the premium, and the fourth ends with starting a claim while the fifth goes
 * on with photographing the documents.
 */
export const TNC_30005_ENs = [
  {
    source: page_30005_ENs_1,
    label:
      'How to read these terms. These terms hold for everybody who has this insurance. Your policy tells what holds for you: who is insured, from when until when, and for how much. Words in these terms. The policy holder is who buys the policy and pays for it. An insured person is somebody whom the policy protects.',
  },
  {
    source: page_30005_ENs_2,
    label:
      'The premium is what the policy costs. The sum insured is the most that it pays. During a waiting period a benefit is not paid yet. What the insurer pays. The insurer pays the benefits that your policy names, up to the sum insured. A benefit with a limit of its own is paid up to that limit. When cover begins and ends. Cover begins at the time that your policy names, once the premium is paid.',
  },
  {
    source: page_30005_ENs_3,
    label:
      'Some benefits begin after a waiting period. Your policy tells how long it is. Renew in time if you want to stay insured. What is not covered. The insurer doesn’t pay for what your policy excludes. Read the exclusions before you buy, and ask us if one of them isn’t clear to you. What you take care of. Answer all questions truthfully: the insurer relies on them.',
  },
  {
    source: page_30005_ENs_4,
    label:
      'Pay the premium by the day on which it is due. Tell us when your address or your phone number changes. If something happens. Get help first: your health matters more than any form. Then tell us as soon as you can, and ask for a receipt for everything that you pay. How to claim. Open your policy in the app, start a claim and tell what has happened.',
  },
  {
    source: page_30005_ENs_5,
    label:
      'Photograph every page of your documents, and keep the originals. The app shows you what becomes of your claim. Who receives the money. The insurer pays the insured person, or whom the policy names as beneficiary. Check the account number before you send a claim. If you want to cancel. Your policy tells until when you can cancel it, and what is paid back to you.',
  },
  {
    source: page_30005_ENs_6,
    label:
      'Your data. The insurer needs your data to insure you and to settle your claims. You may ask to see your data and to have them corrected. If you disagree. Ask the insurer to look at its decision again, and add whatever speaks for you.',
  },
]
/**
 * Both languages have six pages, but equal length doesn't mean equal passages. The insured person
 * is defined at index 0 in English and at index 1 here. The start of cover closes index 1 in
 * English and opens index 2 here, and cancelling stands at index 4 in English but at index 5 here,
 * ahead of the user's data. A reader who changes the language at the same index can thus miss a
 * passage or meet one twice. As in the English list, file numbers and names agree, from
 * 30005-1-v2-vi.svg to 30005-6-v2-vi.svg.
 */
export const TNC_30005_VIs = [
  {
    source: page_30005_VIs_1,
    label:
      'Cách đọc điều khoản này. Điều khoản này áp dụng cho mọi người tham gia sản phẩm bảo hiểm này. Hợp đồng của bạn ghi rõ ai được bảo hiểm, trong thời gian nào và với số tiền bao nhiêu. Giải thích từ ngữ. Chủ hợp đồng là người mua bảo hiểm và thanh toán phí.',
  },
  {
    source: page_30005_VIs_2,
    label:
      'Người được bảo hiểm là người được hợp đồng bảo vệ. Phí bảo hiểm là giá của hợp đồng. Số tiền bảo hiểm là mức chi trả tối đa. Trong thời gian chờ, quyền lợi chưa được chi trả. Công ty bảo hiểm chi trả những gì. Công ty bảo hiểm chi trả các quyền lợi ghi trên hợp đồng, trong phạm vi số tiền bảo hiểm. Quyền lợi có hạn mức riêng được chi trả đến hết hạn mức đó.',
  },
  {
    source: page_30005_VIs_3,
    label:
      'Thời điểm bắt đầu và kết thúc. Bảo hiểm có hiệu lực từ thời điểm ghi trên hợp đồng, sau khi phí được thanh toán đủ. Một số quyền lợi có thời gian chờ. Thời gian này được ghi trên hợp đồng. Hãy tái tục đúng hạn nếu bạn muốn tiếp tục được bảo hiểm. Những gì không được bảo hiểm. Công ty bảo hiểm không chi trả cho các trường hợp loại trừ ghi trên hợp đồng. Hãy đọc kỹ các điểm loại trừ trước khi mua và hỏi chúng tôi nếu có điểm nào chưa rõ ràng.',
  },
  {
    source: page_30005_VIs_4,
    label:
      'Trách nhiệm của bạn. Trả lời trung thực mọi câu hỏi vì công ty bảo hiểm dựa vào đó. Thanh toán phí bảo hiểm đúng hạn. Báo cho chúng tôi khi địa chỉ hoặc số điện thoại của bạn thay đổi. Khi có sự cố. Hãy tìm sự trợ giúp trước tiên: sức khỏe của bạn quan trọng hơn mọi giấy tờ. Sau đó, báo cho chúng tôi sớm nhất có thể và lấy hóa đơn cho mọi khoản bạn thanh toán.',
  },
  {
    source: page_30005_VIs_5,
    label:
      'Cách yêu cầu bồi thường. Mở hợp đồng trong ứng dụng, tạo yêu cầu bồi thường và cho biết sự việc. Chụp từng trang chứng từ và giữ lại bản gốc. Bạn có thể theo dõi yêu cầu bồi thường ngay trong ứng dụng. Ai nhận tiền bồi thường. Công ty bảo hiểm chi trả cho người được bảo hiểm hoặc người thụ hưởng ghi trên hợp đồng. Hãy kiểm tra số tài khoản trước khi gửi yêu cầu bồi thường.',
  },
  {
    source: page_30005_VIs_6,
    label:
      'Nếu bạn muốn hủy hợp đồng. Hợp đồng ghi rõ bạn có thể hủy đến khi nào và được hoàn phí bao nhiêu. Dữ liệu của bạn. Công ty bảo hiểm cần dữ liệu của bạn để cấp hợp đồng và giải quyết bồi thường. Bạn có thể yêu cầu xem và chỉnh sửa dữ liệu của mình. Nếu bạn không đồng ý. Hãy yêu cầu công ty bảo hiểm xem xét lại quyết định và bổ sung chứng từ của bạn.',
  },
]

/**
 * Flattens the eight lists and keeps just the pictures, without their labels: 8 + 8 + 7 + 8 + 9 +
 * 8 + 6 + 6 makes 60 sources, in both languages and for all five products. A page added to one of
 * these lists is taken in by itself, but a new list has to be spread here by hand, or its pictures
 * are left out. The spreads read the constants while the module loads, so this has to stay below
 * them; placed above, it would throw. It is computed once, and a list changed at run time wouldn't
 * alter it.
 */
export const TNC_LOCAL_ASSETS_PRELOAD = [
  ...TNC_10005_ENs,
  ...TNC_10005_VIs,
  ...TNC_30001_ENs,
  ...TNC_30001_VIs,
  ...TNC_30002_SAME_EN_VI,
  ...TNC_VODADEDA_SAME_EN_VI,
  ...TNC_30005_ENs,
  ...TNC_30005_VIs,
].map(({ source }) => source)
