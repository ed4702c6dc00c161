/** For screens that load later. */
export { GET_EMAIL_TEMPLATE } from "./hooks/documents";
export { useSendByEmail } from "./hooks/useSendByEmail";
