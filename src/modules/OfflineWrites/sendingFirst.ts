import { BehaviorSubject } from "rxjs";

/** Somebody leaves, and waits until what waited on the phone has gone out. */
export const sendingFirst = new BehaviorSubject(false);
