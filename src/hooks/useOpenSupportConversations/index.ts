export { useOpenSupportConversations } from "./useOpenSupportConversations";
