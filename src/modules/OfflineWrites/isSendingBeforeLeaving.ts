import { BehaviorSubject } from "rxjs";

/** True while waiting writes are sent before a logout or a change of business. */
export const isSendingBeforeLeaving = new BehaviorSubject(false);
