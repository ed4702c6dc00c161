export { useTrackFirstSending } from "./useTrackFirstSending";
