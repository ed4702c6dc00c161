export { ChatList, type ChatListHandle } from "./ChatList";
