import { act, renderHook } from "@testing-library/react-native";
import { IntlProvider } from "react-intl";
import { useFormStart } from "./useFormStart";

const refetch = async () => undefined;
const loading = { loading: true, refetch };
const answered = <Data,>(data: Data) => ({ loading: false, data, refetch });

interface Answers {
	client?: { loading: boolean; data?: string | null };
	defaults?: { loading: boolean; data?: string };
}

const start = (first: Answers) =>
	renderHook(
		({ client, defaults = answered("3 forms") }: Answers) => {
			const { data, ...query } = { ...loading, ...client };
			return useFormStart({
				sourceRecords: client && [{ ...query, isNeeded: true, record: data }],
				defaults: { jobForms: { ...loading, ...defaults } },
				getInitialValues: () => [data, defaults.data],
			});
		},
		{ wrapper: (props) => <IntlProvider locale="en" {...props} />, initialProps: first },
	);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it("opens the form without the defaults after five seconds, and passes them on later", () => {
	const { result, rerender } = start({ defaults: loading });
	act(() => jest.advanceTimersByTime(4900));
	expect([result.current.initialValues, result.current.problem.loading]).toEqual([undefined, true]);
	act(() => jest.advanceTimersByTime(200));
	expect(result.current.initialValues).toEqual([undefined, undefined]);
	rerender({});
	expect(result.current.initialValues).toEqual([undefined, "3 forms"]);
});

it("waits for the client, and says if he is gone; an open form stays as it is", () => {
	const { result, rerender } = start({ client: loading });
	act(() => jest.advanceTimersByTime(10_000));
	expect([result.current.initialValues, result.current.problem.loading]).toEqual([undefined, true]);
	const gone = { message: expect.stringContaining("This isn't there any more") };
	rerender({ client: answered(null) });
	expect(result.current.problem.error).toEqual(gone);
	rerender({ client: answered("Ann") });
	expect(result.current.initialValues).toEqual(["Ann", "3 forms"]);
	rerender({ client: answered(null) });
	expect(result.current.initialValues).toEqual(["Ann", "3 forms"]);
	expect(result.current.problem.error).toEqual(gone);
});
