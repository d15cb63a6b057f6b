export type CarouselNavigationDotsRecord = Readonly<Record<string, unknown>>;
