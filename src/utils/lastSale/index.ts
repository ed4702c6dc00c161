export { cancelledSales, type LastSale, lastSale, saleCancellations } from "./lastSale";
