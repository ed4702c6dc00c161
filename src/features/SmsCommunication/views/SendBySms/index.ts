import { needsParams } from "@/components/NeedsParams";
import { SendBySmsLoader } from "./SendBySmsLoader";

export const SendBySms = needsParams(["attachmentId", "clientId", "messageType"], SendBySmsLoader);
