import { useState } from 'react';
import type { StudentProduct } from '../../constants/records';
import { calendar } from '../../device/calendar';
import { useActiveStudent } from '../../hooks/useActiveStudent';
import { useResource } from '../../hooks/useResource';
import { useAppStore } from '../../store/hooks';
import { useRRRPatch } from '../../store/requests';
import { invalidateItem, patch, WITH_PRODUCTS } from '../../store/resources/students';
import { showFailure } from '../../store/slices/snack';
import { calendarEvent } from './calendarEvent';

type Answer = 'rsvp_status' | 'added_to_calendar' | 'get_whatsapp_notification';

/**
 * What the family has answered about its class, as the service knows it or as it was just told. Drawn with the class's
 * time as its key: another time asks anew.
 */
export function useClassAnswers(product: StudentProduct) {
  const { dispatch, getState } = useAppStore();
  const { dispatchPatch } = useRRRPatch('students');
  const { id } = useActiveStudent();
  // The other parent may have answered on another phone.
  const known = useResource('students', id, { query: WITH_PRODUCTS, reads: 'never' }).data;
  const [given, setGiven] = useState<Partial<Record<Answer, boolean>>>({});
  const [sending, setSending] = useState<readonly Answer[]>([]);

  const tell = (answer: Answer) => {
    if (sending.includes(answer)) return;
    setSending((others) => [...others, answer]);
    const body =
      answer === 'get_whatsapp_notification'
        ? { action: 'update_attributes', attributes: { [answer]: true } }
        : {
            action: 'update_demo_product_fields',
            demo_product_fields_map: { [answer]: true },
            product: product.product,
          };
    dispatchPatch(patch, id, body, undefined, ({ isProcessed, error, __CODE__ }) => {
      setSending((all) => all.filter((one) => one !== answer));
      if (!isProcessed) {
        dispatch(showFailure(error?.message || 'Something went wrong', __CODE__));
        return;
      }
      setGiven((before) => ({ ...before, [answer]: true }));
      dispatch(invalidateItem(id, WITH_PRODUCTS));
    });
  };

  const addToCalendar = async () => {
    if (sending.includes('added_to_calendar')) return;
    // Cancelled, refused or impossible: the question simply stays.
    const outcome = await calendar.add(calendarEvent(product, getState().auth.email)).catch(() => 'CANCELED');
    if (outcome === 'SAVED') tell('added_to_calendar');
  };

  return {
    hasConfirmed: given.rsvp_status ?? product.rsvp_status === true,
    isAddedInCalendar: given.added_to_calendar ?? product.added_to_calendar === true,
    getWhatsappMsg: given.get_whatsapp_notification ?? known?.get_whatsapp_notification === true,
    sending,
    confirm: () => tell('rsvp_status'),
    askForMessages: () => tell('get_whatsapp_notification'),
    addToCalendar,
  };
}
