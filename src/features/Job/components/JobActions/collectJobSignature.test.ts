import { open } from "@/navigation/routes";
import type { Job } from "../../hooks";
import { collectJobSignature } from "./collectJobSignature";

jest.mock("@/navigation/routes", () => ({
	...jest.requireActual("@/navigation/routes"),
	open: jest.fn(),
}));

test.each([
	["FIXED_PRICE", 58],
	["VISIT_BASED", undefined],
])("the client signs no total that lacks the extras of a visit: %s", (billingType, cost) => {
	collectJobSignature({ id: "1", jobNumber: 101, total: 58, billingType } as Job);
	expect(open).toHaveBeenLastCalledWith("CollectSignature", expect.objectContaining({ cost }));
});
