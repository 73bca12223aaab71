/** A step that a worker runs. What it yields comes back as the type that its author gives it. */
export type WorkerStep<Result = void> = Generator<unknown, Result, never>;
