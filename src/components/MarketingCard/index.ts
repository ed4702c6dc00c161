export { BriskoPaymentsDiscoverCard } from "./BriskoPaymentsDiscoverCard";
export { MarketingCard } from "./MarketingCard";
