export { BriskoPaymentsDiscoverCard } from "./BriskoPaymentsDiscoverCard";
export { MarketingCard } from "./MarketingCard";
export { PaymentsPromotion } from "./PaymentsPromotion";
