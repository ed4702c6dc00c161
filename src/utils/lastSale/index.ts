export { givenUpSales, type LastSale, lastSale, saleEnding } from "./lastSale";
