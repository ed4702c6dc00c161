export { SearchLoader as Search } from "./SearchLoader";
