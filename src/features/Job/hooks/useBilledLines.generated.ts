/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type CostModifierTypeEnum =
  | 'Percent'
  | 'Unit';

export type ProductsAndServicesCategory =
  | 'PRODUCT'
  | 'SERVICE';

export type BilledLinesQueryVariables = Exact<{
  jobId: string;
  canViewPricing: boolean;
}>;


export type BilledLinesQuery = { job: { id: string, client: { id: string }, property: { id: string, taxRate?: { id: string, name: string, label: string, tax: number } | null } | null, quote: { id: string, createdAt: string, taxRate?: { id: string, name: string, label: string, tax: number } | null, discount?: { rate: number, type: CostModifierTypeEnum } | null, unallocatedDepositRecords: { nodes: Array<
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
          | { id: string }
        > }, lineItems: { nodes: Array<{ id: string, name: string, quantity: number, unitPrice?: number | null }> } } | null, lineItems: { nodes: Array<{ id: string, name: string, description: string | null, quantity: number, unitPrice?: number | null, category: ProductsAndServicesCategory, taxable: boolean }> } } | null };

export type TaxRateOfBilledFragment = { id: string, name: string, label: string, tax: number };
