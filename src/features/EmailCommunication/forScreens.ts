/** For lazily loaded screens, unlike `index.ts`, which is loaded when the app starts. */
export { GET_EMAIL_TEMPLATE } from "./hooks/documents";
export { useSendByEmail } from "./hooks/useSendByEmail";
