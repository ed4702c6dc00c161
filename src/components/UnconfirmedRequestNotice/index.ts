export { messages as checkingMessages } from "./messages";
export { UnconfirmedRequestNotice } from "./UnconfirmedRequestNotice";
