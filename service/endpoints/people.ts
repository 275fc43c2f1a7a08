/*
 * Reads and changes the records of parents and their children. Routes that name a parent in the
 * query or body compare that id with the signed-in parent before they go on. Changes are written
 * straight into the stored records, and the answers are mostly built from these afterwards, so the
 * caller sees the new state. Booking a demo is reachable by two routes, which share one action.
 */
import { Refusal } from '../core/answers.ts';
import { byAction, type Call, main, trelV1 } from '../core/endpoint.ts';
import { keepUpload, newId } from '../core/memory.ts';
import { changeParent, childRecord, childrenOf, parentRecord } from '../core/records.ts';
import { newChild } from '../families/people.ts';
import type { Parent } from '../families/types.ts';
import { demoActions } from './demo.ts';
import { checkCode } from './login.ts';

type NewChild = { name?: string; grade?: string | number };

const recordOf = ({ data, child }: Call<unknown>) => childRecord(data, child);

function addChild({ memory, data, parent }: Call<unknown>, { name, grade }: NewChild) {
  // Grade is compared with undefined, so that 0 is accepted; it is stored as "0".
  if (!name || grade === undefined) throw new Refusal(400, 'Name and grade are needed');
  const child = newChild({ id: newId(memory, 'st'), parent_id: parent.id, name, grade: String(grade) });
  data.students[child.id] = child;
  return childRecord(data, child);
}

const onlyOwn = (parent: Parent, id: unknown) => {
  // Compared as text, so 12 and "12" are the same id. A missing id becomes "undefined" and is
  // refused.
  if (String(id) !== parent.id) throw new Refusal(403, 'Not allowed');
};

/**
 * The only fields that a caller can change. Others, such as parent_id, are dropped without an
 * error, so a new editable field has to be added here.
 */
const CHILD_ATTRIBUTES = ['name', 'grade', 'school_name', 'board', 'date_of_birth', 'get_whatsapp_notification'];
type ChildChange = { attributes?: Record<string, unknown>; profile_pic?: File };

function changeChild(call: Call<ChildChange>) {
  const { child, memory, body } = call;
  const changes = Object.entries(body.attributes ?? {}).filter(([name]) => CHILD_ATTRIBUTES.includes(name));
  // Two fields aren't stored as they come: school_name goes into school, and a grade of 5 becomes
  // "5". The rest keep their name and value.
  for (const [name, value] of changes)
    Object.assign(
      child,
      name === 'school_name' ? { school: value } : { [name]: name === 'grade' ? String(value) : value },
    );
  // The picture comes beside the attributes, not among them, and the child keeps only what
  // keepUpload returns for it. Without a file the old picture stays.
  if (body.profile_pic instanceof File) child.profile_pic_url = keepUpload(memory, body.profile_pic);
  return recordOf(call);
}

type ParentChange = { attributes?: Parameters<typeof changeParent>[1] };

export const people = [
  ...main({
    'GET /students/': ({ data, parent, query }) => {
      // The query may leave the parent out, which means the one signed in.
      onlyOwn(parent, query.parent_id ?? parent.id);
      return childrenOf(data, parent.id).map((child) => childRecord(data, child));
    },
    'GET /students/{st}/': recordOf,
    'GET /students/{st}/courses': ({ child }) => child.enrolled_courses ?? [],
    'POST /students/': (call: Call<NewChild & { parent_id?: string }>) => {
      onlyOwn(call.parent, call.body.parent_id);
      return addChild(call, call.body);
    },
    'POST /signup/': (call: Call<{ students?: NewChild[] }>) => {
      const students = (call.body.students ?? []).map((one) => addChild(call, one));
      return { parent: parentRecord(call.parent), students };
    },
    'PATCH /students/{st}/': byAction({ update_attributes: changeChild, ...demoActions }),
    'PATCH /orva/parent-student/': (call: Call<{ student_id?: string }>) => {
      const child = call.data.students[String(call.body.student_id)];
      // An unknown child and one of another family get the same refusal, as a missing child has no
      // parent_id to match.
      if (child?.parent_id !== call.parent.id) throw new Refusal(403, 'Not allowed');
      // This route has no child in its path, so the one from the body is put into the call, where
      // the booking expects it.
      return demoActions.demo_slot_booked({ ...call, child } as Parameters<typeof demoActions.demo_slot_booked>[0]);
    },
    'PATCH /parents/{par}/': byAction({
      update_attributes: ({ parent, body }: Call<ParentChange>) => changeParent(parent, body.attributes ?? {}),
      update_numdojo_reminder: ({ parent, body }: Call<{ numdojo_reminder: string | null }>) => {
        parent.numdojo_reminder = body.numdojo_reminder;
        return parentRecord(parent);
      },
    }),
    'POST /email-otp-token/generate/': ({ parent, body }) => onlyOwn(parent, body.user_id),
    'PATCH /email-otp-token/validate/': ({ parent, body }) => {
      // Ownership comes before the code, so a right code can't verify another parent's email.
      onlyOwn(parent, body.user_id);
      checkCode(body.otp);
      parent.is_email_verified = true;
    },
  }),
  ...trelV1({
    'PATCH /students/{enr}/': ({ data, child, body }: Call<{ is_app_timeline_visited?: boolean }>) => {
      const id = child.intel_enrollment_id;
      // Once true it stays true: a later false doesn't reset it. Only a real true counts, and a
      // child without an entry gets false.
      data.timeline_visited[id] ||= body.is_app_timeline_visited === true;
      return { id, is_app_timeline_visited: data.timeline_visited[id] };
    },
  }),
];
