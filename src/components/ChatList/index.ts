export { ChatList } from "./ChatList";
