/*
 * Draws the pictures of the call buttons, the call-centre cards and the notices, by calling shared
 * drawing helpers while the module loads. The results lie in plain objects: an outer key names the
 * group, an inner key the picture. An entry settles size, sign and colours, and the helpers do the
 * drawing.
 */
import { button, icon, scene } from '../kinds.mjs'
import { cardGround, strip } from '../surfaces.mjs'

/**
 * Fixes the size at 64, so an entry gives just sign and style; the buttons of 120 and 24 call
 * button themselves.
 */
const call = (name, style) => button(name, 64, style)
const coral = { ground: 'Coral', line: 'Jaffa' }

/**
 * Speaker on and off share one sign, so disc and colour alone tell them apart; the microphone
 * changes its sign as well.
 */
export const folders = {
  tel4vn: {
    callVoipBigIcon: button('call', 120, { disc: 'GreenToast', colour: 'White' }),
    callNormalVoipBigIcon: button('call', 120, { disc: 'Coral', colour: 'White' }),
    endCallIcon: call('cross', { disc: 'Mandy', colour: 'White' }),
    micOffIcon: call('muted', { disc: 'Coral', colour: 'White' }),
    micOnIcon: call('microphone', { disc: 'SeashellPeach' }),
    speakerOffIcon: call('speaker', { disc: 'SeashellPeach' }),
    speakerOnIcon: call('speaker', { disc: 'Coral', colour: 'White' }),
    smallMicOffIcon: button('muted', 24, { disc: 'Derby' }),
    smallSpeakerOnIcon: button('speaker', 24, { disc: 'Derby' }),
    onCallIcon: call('call', { disc: 'GreenToast', colour: 'White' }),
  },
  'agent-call': {
    agentCallCenterIcon: icon('headset', 'sun'),
    backgroundButtonAgentCallCenter: cardGround(370, 84, 'calm', 'warm', coral),
    backgroundCallIcon: cardGround(370, 84, 'call', 'leaf', coral),
  },
}

export const singles = {
  notices: {
    maintanceImg: strip(375, 131, 'tools', 'warm', ['gear', 'cup']),
    underConstructionIcon: strip(273, 160, 'cone', 'warm', ['tools', 'cup']),
    forceUpdateLogo: strip(345, 154, 'update', 'warm', ['star', 'cup']),
    decreeConsentLogo: scene('document'),
    checkList: scene('checklist'),
    orangeQuestionMarkIcon: icon('question', 'warm'),
    giftFreeIcon: icon('gift'),
  },
}
