import { DownloadFileService, EBaoPublicEndPointEnum } from '@/backend'

import { catalogue } from './catalogue'
import { compareTwoPlan } from './comparison'
import { planDetail } from './detail'
import { wishlist } from './wishlist'

/** Loads a document of the gateway, and answers where it lies on the phone; nothing while it can't be had. */
const loadDocument = (documentId: string) =>
  DownloadFileService.downloadOfGateway(
    EBaoPublicEndPointEnum.GetDocument + encodeURIComponent(documentId),
    `${documentId}.pdf`,
  )

/** The catalogue, single plans with their quotes, and the user's wishlist. */
export const PlanService = { ...catalogue, ...planDetail, ...wishlist, compareTwoPlan, loadDocument }
