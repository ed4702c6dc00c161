export { ConversationLoader as Conversation } from "./ConversationLoader";
export { ModalConversationLoader as ModalConversation } from "./ModalConversationLoader";
