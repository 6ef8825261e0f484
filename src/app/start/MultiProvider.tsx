import { type ComponentType, createElement, type PropsWithChildren } from 'react';

type Provider<Properties = unknown> = ComponentType<PropsWithChildren<Properties>>;

/** A provider, or one with the properties to give it. */
export type ProviderEntry = Provider | [provider: Provider<never>, properties: object];

interface MultiProviderProps {
  providers: readonly ProviderEntry[];
}

/** Draws its children inside all providers; the first one is the outermost. */
export const MultiProvider = ({ providers, children }: PropsWithChildren<MultiProviderProps>) =>
  providers.reduceRight((inside, entry) => {
    const [provider, properties] = Array.isArray(entry) ? entry : [entry, {}];
    return createElement(provider as Provider, properties, inside);
  }, children);
