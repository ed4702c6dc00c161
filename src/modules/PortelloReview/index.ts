export { messages as reviewMessages } from "./messages";
export { PortelloReview } from "./PortelloReview";
export { ReviewTip } from "./ReviewTip";
export { SendButtons } from "./SendButtons";
export { useTrackReview } from "./useTrackReview";
