/** An outcome as a value, for callers that must go on after an error. */
export type Success<Value> = { type: "success"; success: Value };
type Failure = { type: "failure"; failure: unknown };
type FailureOrSuccess<Value> = Failure | Success<Value>;

export const successOf = <Value>(success: Value): Success<Value> => ({ type: "success", success });
export const failureOf = (failure: unknown): Failure => ({ type: "failure", failure });

export const isSuccess = <Value>(result: FailureOrSuccess<Value>): result is Success<Value> =>
	result.type === "success";
export const isFailure = <Value>(result: FailureOrSuccess<Value>): result is Failure =>
	result.type === "failure";

/** Never rejects. */
export const failureOrSuccessFromPromise = <Value>(
	promise: Promise<Value>,
): Promise<FailureOrSuccess<Value>> => promise.then(successOf, failureOf);

export const failureOrSuccessFromLazyPromise =
	<Value>(start: () => Promise<Value>) =>
	(): Promise<FailureOrSuccess<Value>> =>
		failureOrSuccessFromPromise((async () => start())());

type Tried<Value> =
	Value extends Promise<infer Answer> ? Promise<FailureOrSuccess<Answer>> : FailureOrSuccess<Value>;

/** Runs the function. A thrown error or a rejected promise becomes a failure. */
export function safelyTry<Value>(run: () => Value): Tried<Value> {
	try {
		const value = run();
		const result = value instanceof Promise ? failureOrSuccessFromPromise(value) : successOf(value);
		return result as Tried<Value>;
	} catch (error) {
		return failureOf(error) as Tried<Value>;
	}
}

export const mapFailureOrSuccess =
	<From, To>(map: (value: From) => To) =>
	(result: FailureOrSuccess<From>): FailureOrSuccess<To> =>
		isSuccess(result) ? successOf(map(result.success)) : result;

export const reduce =
	<Start, Value>(start: Start, combine: (start: Start, value: Value) => Start) =>
	(result: FailureOrSuccess<Value>): Start =>
		isSuccess(result) ? combine(start, result.success) : start;

export const toOptional = <Value>(result: FailureOrSuccess<Value>): Value | undefined =>
	isSuccess(result) ? result.success : undefined;
