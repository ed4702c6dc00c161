import { needsParams } from "@/components/NeedsParams";
import { ConversationLoader } from "./ConversationLoader";
import { ModalConversationLoader } from "./ModalConversationLoader";

export const Conversation = needsParams(["id"], ConversationLoader);
export const ModalConversation = needsParams(["phoneNumber"], ModalConversationLoader);
