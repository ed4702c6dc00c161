/** Whether somebody talks with the assistant: until then the phone's sound belongs to whatever plays. */
export const talk = { isUnderWay: false };
