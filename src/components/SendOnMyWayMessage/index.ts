export { DEFAULT_OMW_MINUTES_KEY } from "@/utils/storage";
export { SendOnMyWayMessage } from "./SendOnMyWayMessage";
