import { Box, withTheme, type WithTheme } from '@component-factory/base';
import { Fragment } from 'react';
import { ComposedElement } from '#composed-element/index.ts';
import { type BreadcrumbEntry, BreadcrumbItem } from './BreadcrumbItem.tsx';

/** The first place first. */
export type BreadcrumbProps = { breadcrumbs: readonly BreadcrumbEntry[] };

const Trail = ({ theme: { breadcrumb }, breadcrumbs }: BreadcrumbProps & { theme: WithTheme<'breadcrumb'> }) => (
  <Box styles={{ alignItems: 'center', flexWrap: 'wrap' }}>
    {breadcrumbs.map((item, index) => {
      const isLast = index === breadcrumbs.length - 1;
      return (
        // oxlint-disable-next-line react/no-array-index-key -- a place is known by where it stands
        <Fragment key={index}>
          <BreadcrumbItem item={item} current={isLast} />
          {!isLast && <ComposedElement {...breadcrumb.defaults.separator} />}
        </Fragment>
      );
    })}
  </Box>
);

/** The way to the current place. */
export const Breadcrumb = withTheme('breadcrumb')(Trail);
