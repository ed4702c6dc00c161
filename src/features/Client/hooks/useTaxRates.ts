import { useAccountContext } from "@/providers/Account";

/** The business's tax rates, as the phone keeps them. */
export const useTaxRates = () => useAccountContext().account.taxRates;
