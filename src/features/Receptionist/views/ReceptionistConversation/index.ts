import { needsParams } from "@/components/NeedsParams";
import { ReceptionistConversationLoader } from "./ReceptionistConversationLoader";

export const ReceptionistConversation = needsParams(["sessionId"], ReceptionistConversationLoader);
