/** For lazily loaded screens. */
export { GET_EMAIL_TEMPLATE } from "./hooks/documents";
export { useSendByEmail } from "./hooks/useSendByEmail";
