import {
	Children,
	cloneElement,
	createContext,
	type PropsWithChildren,
	type ReactElement,
	type RefObject,
	useCallback,
	useLayoutEffect,
	useMemo,
	useRef,
	useState,
} from "react";

/** The position in a wizard, for the surrounding screen. */
export interface FormWizardPosition {
	/** From 1; `stepCount + 1` while the results are shown. */
	currentStep: number;
	stepCount: number;
	isFirstStep: boolean;
	isLastStep: boolean;
	isResults: boolean;
}

export interface FormWizard<Data extends object, Failure> {
	currentStep: number;
	stepCount: number;
	/** After the last step, it shows the results, if there are any. */
	nextStep: () => void;
	previousStep: () => void;
	/**
	 * `stepCount + 1` shows the results. Use it for an answer of the service: if the user has gone back
	 * meanwhile, `nextStep` would lead to the last step again, with an active button.
	 */
	goToStep: (step: number) => void;
	/** The values of all steps. A step that is shown again starts with them. */
	formData: RefObject<Partial<Data>>;
	/** Replaces the given fields immediately. */
	setFormData: (fields: Partial<Data>) => void;
	resetFormData: () => void;
	/** The failure that the results show, if any. */
	formError: RefObject<Failure | undefined>;
	setFormError: (failure?: Failure) => void;
}

interface ProviderProps {
	/** The steps, in order. Only the current one is mounted. */
	children: ReactElement | ReactElement[];
	resultsComponent?: ReactElement;
	/** Wraps each step, which it gets as its children. */
	stepWrapper?: ReactElement<PropsWithChildren>;
	/** Updated with the current position. */
	ref?: RefObject<FormWizardPosition>;
}

const doNothing = () => undefined;

/** Creates the context for a form with several steps on one screen. Call it once for each wizard. */
export function createFormWizardContext<Data extends object, Failure = unknown>() {
	const FormWizardContext = createContext<FormWizard<Data, Failure>>({
		currentStep: 1,
		stepCount: 0,
		nextStep: doNothing,
		previousStep: doNothing,
		goToStep: doNothing,
		formData: { current: {} },
		setFormData: doNothing,
		resetFormData: doNothing,
		formError: { current: undefined },
		setFormError: doNothing,
	});

	function FormWizardProvider({ children, resultsComponent, stepWrapper, ref }: ProviderProps) {
		const steps = Children.toArray(children) as ReactElement[];
		const stepCount = steps.length;
		const lastPosition = resultsComponent ? stepCount + 1 : stepCount;
		const [currentStep, setCurrentStep] = useState(1);
		const formData = useRef<Partial<Data>>({});
		const formError = useRef<Failure>(undefined);

		const moveTo = useCallback(
			(getStep: (step: number) => number) =>
				setCurrentStep((step) => Math.min(Math.max(getStep(step), 1), lastPosition)),
			[lastPosition],
		);
		const wizard = useMemo(
			(): FormWizard<Data, Failure> => ({
				currentStep,
				stepCount,
				nextStep: () => moveTo((step) => step + 1),
				previousStep: () => moveTo((step) => step - 1),
				goToStep: (step) => moveTo(() => step),
				formData,
				setFormData: (fields) => {
					formData.current = { ...formData.current, ...fields };
				},
				resetFormData: () => {
					formData.current = {};
				},
				formError,
				setFormError: (failure) => {
					formError.current = failure;
				},
			}),
			[currentStep, stepCount, moveTo],
		);

		const isResults = currentStep > stepCount;
		useLayoutEffect(() => {
			if (!ref) return;
			ref.current = {
				currentStep,
				stepCount,
				isFirstStep: currentStep === 1,
				isLastStep: currentStep === stepCount,
				isResults,
			};
		}, [ref, currentStep, stepCount, isResults]);

		const step = isResults ? resultsComponent : steps[currentStep - 1];
		return (
			<FormWizardContext value={wizard}>
				{stepWrapper && !isResults ? cloneElement(stepWrapper, undefined, step) : step}
			</FormWizardContext>
		);
	}

	return { FormWizardContext, FormWizardProvider };
}
