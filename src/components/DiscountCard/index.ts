export { type Discount, DiscountCard } from "./DiscountCard";
