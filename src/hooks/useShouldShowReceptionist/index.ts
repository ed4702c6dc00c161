export { useShouldShowReceptionist } from "./useShouldShowReceptionist";
