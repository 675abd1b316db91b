/*
 * Shows what opens above the page, mostly behind buttons that bring it up. Toasts are fired by a
 * call to showToast and hold no state here; a dialog is controlled, so Opener keeps an open flag
 * for it and hands that over with a close function. The flag goes back to false only when that
 * function is called.
 */
import { useState, type ReactNode } from 'react'
import { showToast, ToastEnum } from '@/core/toast'

import { Button } from '../../Button'
import { AlertDialogComponent } from '../../dialogs/AlertDialog'
import { CustomBottomSheet } from '../../dialogs/CustomBottomSheet'
import * as errorPopups from '../../dialogs/errorPopups'
import { InfoBubble } from '../../dialogs/InfoBubble'
import { TooltipModal } from '../../dialogs/TooltipModal'
import { Stack } from '../../Stack'
import { Text } from '../../Text'

/** Opens what lies over the screen. */
function Opener({
  title,
  children,
}: {
  title: string
  /**
   * Runs while closed too, with isOpen false, so a dialog is in the tree from the start and
   * decides itself what to show.
   */
  children: (isOpen: boolean, close: () => void) => ReactNode
}) {
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <Button look="smallSecond" title={title} onPress={() => setOpen(true)} />
      {children(isOpen, () => setOpen(false))}
    </>
  )
}

/**
 * type doubles as React key and button title, so each may stand here only once.
 */
const toasts = [
  { type: ToastEnum.AddedWishlist, text1: 'Added to Wishlist', text2: 'Hide' },
  { type: ToastEnum.RemovedWishlistToast, text1: 'Policy removed from Wishlist', text2: 'Undo' },
  { type: ToastEnum.Warning, text1: 'Network connection lost', text2: 'Hide' },
  { type: ToastEnum.ErrorSystem, text1: 'Upload failed', text2: 'Contact' },
  { type: ToastEnum.SignUpToast, text1: 'Sign up successfully', text2: 'Hide' },
  { type: ToastEnum.RemovePhotoClaim, text1: 'Your photo has been removed', text2: 'Undo' },
] as const

/** What lies over the screen. */
export const layers = {
  // A row without a position gets top; one with its own would win, since the row is spread last.
  Toasts: () => (
    <Stack>
      {toasts.map((toast) => (
        <Button
          key={toast.type}
          look="smallSecond"
          title={toast.type}
          onPress={() => showToast({ position: 'top', ...toast })}
        />
      ))}
    </Stack>
  ),
  // Each runtime export of errorPopups is drawn as a popup, so a helper exported there would land
  // here as well. InfoBubble stands without an Opener and gets no flag or close function from
  // here. The sheet has two ways out, its onClose and the Apply button, and both just close it.
  Dialogs: () => (
    <Stack>
      {Object.entries(errorPopups).map(([name, Popup]) => (
        <Opener key={name} title={name}>
          {(visible, close) => <Popup visible={visible} onClose={close} />}
        </Opener>
      ))}
      <Opener title="AlertDialogComponent">
        {(visible, close) => (
          <AlertDialogComponent
            isModalVisible={visible}
            isNoImage
            title="The picture is invalid"
            subTitle="Please try to scan your picture again"
            positiveButtonText="Try Again"
            onPressPositive={close}
            negativeButtonText="Cancel"
            onPressNegative={close}
          />
        )}
      </Opener>
      <Opener title="TooltipModal">
        {(visible, close) => (
          <TooltipModal visible={visible} onOkButton={close}>
            <Text look="body">The name as it stands on your citizen card.</Text>
          </TooltipModal>
        )}
      </Opener>
      <InfoBubble name="InfoBubble" height={86}>
        <Text look="body">1. Your information 70%</Text>
      </InfoBubble>
      <Opener title="CustomBottomSheet">
        {(visible, close) => (
          <CustomBottomSheet visible={visible} onClose={close} title="Sort by">
            <Text look="body">Content</Text>
            <Button title="Apply" onPress={close} />
          </CustomBottomSheet>
        )}
      </Opener>
    </Stack>
  ),
}
