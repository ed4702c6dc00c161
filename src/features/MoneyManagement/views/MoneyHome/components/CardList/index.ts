export { CardList } from "./CardList";
