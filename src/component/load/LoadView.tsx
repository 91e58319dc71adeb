import { PageContainer, type PageContainerProps } from 'dovra-design';
import type { ReactNode } from 'react';
import type { LoadStatus } from './loadState';

interface LoadViewProps<Data>
  extends LoadStatus,
    Pick<PageContainerProps, 'style' | 'emptyImage' | 'pressWhileLoading'> {
  data?: Data;
  retry(): void;
  /** Replaces the text of the standard empty view. */
  emptyText?: string;
  /** Replaces the standard empty view. */
  empty?: ReactNode;
  children(data: NonNullable<Data>): ReactNode;
}

/** The body of a page that loads something: loading, error with retry, empty, or the content. */
export function LoadView<Data>(props: LoadViewProps<Data>) {
  const { status, message, data, empty, emptyText, children } = props;
  const isEmpty = status === 'no_data';
  const hasContent = status === 'success' && data !== undefined && data !== null;
  return (
    <PageContainer
      indicator={isEmpty && empty ? null : { status, message: isEmpty ? emptyText : message }}
      onIndicatorPress={props.retry}
      pressWhileLoading={props.pressWhileLoading}
      emptyImage={props.emptyImage}
      style={props.style}
    >
      {hasContent ? children(data) : empty}
    </PageContainer>
  );
}
