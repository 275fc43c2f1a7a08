import { useState } from 'react';
import type { StudentProduct } from '../../constants/records';
import { calendar } from '../../device/calendar';
import { useActiveStudent } from '../../hooks/useActiveStudent';
import { useResource } from '../../hooks/useResource';
import { useAppStore } from '../../store/hooks';
import { patchUnread, WITH_PRODUCTS } from '../../store/resources/students';
import { useRequest } from '../requests/useRequest';
import { calendarEvent } from './calendarEvent';

type Answer = 'rsvp_status' | 'added_to_calendar' | 'get_whatsapp_notification';

function useAnswer(answer: Answer, product: StudentProduct) {
  const { id } = useActiveStudent();
  const [isGiven, setGiven] = useState(false);
  const { isBusy, send } = useRequest<typeof patchUnread>(() => setGiven(true), { outlives: true });
  const body =
    answer === 'get_whatsapp_notification'
      ? { action: 'update_attributes', attributes: { [answer]: true } }
      : {
          action: 'update_demo_product_fields',
          demo_product_fields_map: { [answer]: true },
          product: product.product,
        };
  return { isGiven, isBusy, tell: () => send({ action: patchUnread, id, body }) };
}

/**
 * What the family has answered about its class, as the service knows it or as it was just told. Drawn with the class's
 * time as its key: another time asks anew.
 */
export function useClassAnswers(product: StudentProduct) {
  const { getState } = useAppStore();
  const { id } = useActiveStudent();
  // The other parent may have answered on another phone.
  const known = useResource('students', id, { query: WITH_PRODUCTS, reads: 'never' }).data;
  const presence = useAnswer('rsvp_status', product);
  const entry = useAnswer('added_to_calendar', product);
  const messages = useAnswer('get_whatsapp_notification', product);

  // The service may not have heard of it: then the next press only tells, as the class would be there twice.
  const [isSaved, setSaved] = useState(false);
  const addToCalendar = async () => {
    if (entry.isBusy) return;
    if (isSaved) return entry.tell();
    // Cancelled, refused or impossible: the question simply stays.
    const outcome = await calendar.add(calendarEvent(product, getState().auth.email)).catch(() => 'CANCELED');
    if (outcome !== 'SAVED') return;
    setSaved(true);
    entry.tell();
  };

  return {
    hasConfirmed: presence.isGiven || product.rsvp_status === true,
    isAddedInCalendar: entry.isGiven || product.added_to_calendar === true,
    getWhatsappMsg: messages.isGiven || known?.get_whatsapp_notification === true,
    isConfirming: presence.isBusy,
    isAdding: entry.isBusy,
    confirm: presence.tell,
    askForMessages: messages.tell,
    addToCalendar,
  };
}
