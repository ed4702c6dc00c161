export { ConversationListLoader as ConversationList } from "./ConversationListLoader";
