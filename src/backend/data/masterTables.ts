/*
 * Holds small lookup tables as compact rows of strings and turns them into records when the module
 * loads. Each export hands its column names and rows to one helper, which pairs them by position.
 * Rows are mostly not in order of `Id`, so look a record up by its `Id`, not by its index.
 */
import type { Insurer, MasterRecord, WaitingPeriodGroup } from '../masterData/types'

// The app's own copy of the gateway's tables: the same records in the same order, to the last blank.

interface Relationship extends MasterRecord {
  /** 1 self, 2 spouse, 3 child, 4 parent, 5 sibling, 6 grandparent, 7 grandchild, 8 group member */
  Code: string
  /**
   * Can be coarser than `VN_Description`: Ids 5 and 6 are Mẹ and Cha there, but both read Cha Mẹ
   * here.
   */
  VN_Description_PDFDisplay: string
}

/**
 * The cell at index i goes under the column at index i, so a new column needs a cell at the same
 * place in every row. The cast switches off type checking: a short row gives undefined, and a
 * column left out of the list is simply absent from the records. Values stay strings, ids and
 * amounts included.
 */
const table = <Row extends MasterRecord>(columns: string[], rows: string[][]) =>
  rows.map((row) =>
    Object.fromEntries(columns.map((column, index) => [column, row[index]])),
  ) as unknown as Row[]

/**
 * `Code` groups several rows, so only `Id` picks out one: Ids 12 and 13, son and daughter, share
 * Code 3. The escapes make unusual characters visible; Id 9 has no-break spaces, so comparing it
 * with the same words typed with plain blanks fails.
 */
export const SUB_RELATIONSHIP_FALLBACK = table<Relationship>(
  ['Id', 'Code', 'Description', 'VN_Description', 'VN_Description_PDFDisplay'],
  [
    ['1', '1', 'Me', 'Tôi', 'Chủ hợp đồng '],
    ['3', '3', 'My Child', 'Con cái', 'Con cái'],
    ['14', '3', 'Daugther in law', 'Con dâu', 'Con dâu'],
    ['16', '5', 'Sister in law', 'Chi\u0323 dâu', 'Anh/chị/em'],
    ['17', '7', 'Granddaughter', 'Cháu gái', 'Cháu'],
    ['18', '6', 'Grandmother', 'Bà', 'Ông Bà'],
    ['11', '4', 'Parents in law', 'Cha Mẹ chồng/ vợ', 'Cha Mẹ chồng/ vợ'],
    ['4', '3', 'Child In Law', 'Con dâu/Con rể', 'Con dâu/Con rể'],
    ['7', '4', 'Mother In Law', 'Mẹ chồng/ Mẹ vợ', 'Cha Mẹ chồng/ vợ'],
    ['9', '5', 'My Sibling', 'Anh\u00a0chị\u00a0em\u00a0', 'Anh/chị/em'],
    ['20', '6', 'Grandparents', 'Ông\u00a0Bà', 'Ông Bà'],
    ['10', '4', 'My Parents', 'Cha Mẹ', 'Cha Mẹ'],
    ['15', '5', 'My sister', 'Chị', 'Anh/chị/em'],
    ['2', '2', 'My Spouse', 'Vợ / chồng', 'Vợ/Chồng'],
    ['12', '3', 'My son', 'Con trai', 'Con cái'],
    ['21', '7', 'Grandchildren', 'Cháu', 'Cháu'],
    ['5', '4', 'My Mother', 'Mẹ', 'Cha Mẹ'],
    ['13', '3', 'My daughter', 'Con\u00a0gái', 'Con cái'],
    ['8', '4', 'Father In Law', 'Cha chồng/ Cha vợ', 'Cha Mẹ chồng/ vợ'],
    ['19', '5', 'Sibling in law', 'Anh/chị/em ruột của vợ/chồng', 'Anh/chị/em ruột của vợ/chồng'],
    ['6', '4', 'My Father', 'Cha', 'Cha Mẹ'],
    ['22', '8', 'Group member - Adult', 'Thành viên đoàn', 'Thành viên đoàn'],
    ['23', '8', 'Group member - Child', 'Thành viên đoàn', 'Thành viên đoàn'],
  ],
)

/**
 * Ids have gaps, and '0' is a real row. As a string it is truthy, but once converted to a number
 * it would fail a plain truthiness check.
 */
export const RIDER_MASTER_FALLBACK = table<MasterRecord>(
  ['Id', 'Description', 'VN_Description'],
  [
    ['13', 'Critical Illness', 'Bệnh lý nghiêm trọng'],
    ['0', 'Not Selected', 'Không được chọn'],
    ['2', 'Dental Benefit', 'Quyền lợi Nha Khoa'],
    ['4', 'Hospitalization allowance due to accident Benefit', 'Quyền lợi Trợ cấp nằm viện do tai nạn'],
    ['1', 'Outpatient Benefit', 'Quyền lợi Ngoại trú'],
    ['3', 'Maternity Benefit', 'Quyền lợi Thai sản'],
    ['6', 'Driver & Passenger Accident Insurance', 'Bảo hiểm tai nạn người ngồi trên xe'],
  ],
)

/**
 * These ids are not those of `SUB_RELATIONSHIP_FALLBACK`: '3' means parents here but a child
 * there.
 */
export const RELATIONSHIP_WITH_INSURED_FALLBACK = table<MasterRecord>(
  ['Id', 'Description', 'VN_Description'],
  [
    ['1', 'Me (myself)', 'Tôi'],
    ['2', 'Spouse', 'Vợ/chồng'],
    ['4', 'Children', 'Con cái'],
    ['5', 'Grandparents', 'Ông/bà'],
    ['9', 'Friends', 'Bạn bè'],
    ['3', 'Parents', 'Cha/mẹ'],
    ['6', 'Siblings', 'Anh/chị/em ruột'],
    ['7', 'Grandchildrens', 'Cháu nội/ngoại'],
    ['8', 'Legally authorised person', 'Người được nhận nuôi hợp pháp'],
    ['10', 'Others *', 'Khác'],
  ],
)

export const CARRIER_MASTER_FALLBACK = table<Insurer>(
  ['Id', 'Code', 'Description', 'VN_Description'],
  [
    ['2', 'PVI', 'PetroVietnam Insurance', 'Bảo hiểm PVI'],
    ['3', 'MIC', 'MIC Insurance', 'Bảo hiểm MIC'],
    ['5', 'HDI', 'HD Insurance', 'Bảo hiểm HD'],
    ['6', 'BVL', 'Bao Viet Life Insurance', 'Bảo Việt Nhân Thọ'],
    ['1', 'BMI', 'Bảo Minh', 'Bảo Hiểm Bảo Minh'],
    ['7', 'BLI', 'Bao Long', 'Bảo Long'],
    ['8', 'FWD', 'FWD Life Insurance', 'Bảo hiểm nhân thọ FWD'],
    ['9', 'AAA', 'AAA Assurance Corporation', 'Bảo Hiểm AAA'],
    [
      '4',
      'VBI',
      'Vietinbank Insurance Joint Stock Corporation',
      'Tổng công ty cổ phần bảo hiểm ngân hàng TMCP Công Thương Việt Nam',
    ],
  ],
)

/**
 * Amounts are digit strings equal to `Id` times 500000, so Id 3 is 1500000. Convert them before
 * sorting, since as text '1000000' comes before '500000'. The records have no `VN_Description`.
 */
export const EMI_OPTION_FALLBACK = table<MasterRecord>(
  ['Id', 'Description'],
  [
    ['1', '500000'],
    ['8', '4000000'],
    ['4', '2000000'],
    ['6', '3000000'],
    ['3', '1500000'],
    ['5', '2500000'],
    ['2', '1000000'],
    ['7', '3500000'],
  ],
)

/**
 * The `Id` is not the number of months but two less: Id 1 is 3 months and Id 10 is 12.
 */
export const DURATION_FALLBACK = table<MasterRecord>(
  ['Id', 'Description'],
  [
    ['1', '3 Months'],
    ['5', '7 Months'],
    ['2', '4 Months'],
    ['3', '5 Months'],
    ['4', '6 Months'],
    ['6', '8 Months'],
    ['7', '9 Months'],
    ['8', '10 Months'],
    ['9', '11 Months'],
    ['10', '12 Months'],
  ],
)

/**
 * `GroupId` repeats for each product, 1 for cancer and 2 for death, so a group is found by product
 * and `GroupId` together: UTV with 2 gives Id 6.
 */
export const WAITING_PERIOD_GROUP_RELATION_FALLBACK = table<WaitingPeriodGroup>(
  ['Id', 'GroupId', 'CarrierProductId', 'IMOProductId', 'Description', 'VN_Description'],
  [
    ['1', '1', 'DODARAR', '15', 'Cancer Benefit', 'Quyền lợi Ung thư'],
    ['2', '2', 'DODARAR', '15', 'Death Benefit', 'Quyền lợi Tử Vong'],
    ['5', '1', 'UTV', '9', 'Cancer Benefit', 'Quyền lợi Ung thư'],
    ['3', '1', 'DIDEDODA', '6', 'Cancer Benefit', 'Quyền lợi Ung thư'],
    ['4', '2', 'DIDEDODA', '6', 'Death Benefit', 'Quyền lợi Tử Vong'],
    ['6', '2', 'UTV', '9', 'Death Benefit', 'Quyền lợi Tử Vong'],
    ['7', '1', '10004', '13', 'Cancer Benefit', 'Quyền lợi Ung thư'],
    ['8', '2', '10004', '13', 'Death Benefit', 'Quyền lợi Tử Vong'],
  ],
)

/**
 * The amount in millions is `Id` plus 4, so Id 7 is 11000000, with 11M as its short form.
 */
export const ANNUAL_AMOUNT_FALLBACK = table<MasterRecord>(
  ['Id', 'Description', 'VN_Description'],
  [
    ['7', '11000000', '11M'],
    ['8', '12000000', '12M'],
    ['6', '10000000', '10M'],
    ['9', '13000000', '13M'],
    ['5', '9000000', '9M'],
    ['10', '14000000', '14M'],
    ['13', '17000000', '17M'],
    ['4', '8000000', '8M'],
    ['1', '5000000', '5M'],
    ['11', '15000000', '15M'],
    ['12', '16000000', '16M'],
    ['16', '20000000', '20M'],
    ['3', '7000000', '7M'],
    ['14', '18000000', '18M'],
    ['2', '6000000', '6M'],
    ['15', '19000000', '19M'],
  ],
)
