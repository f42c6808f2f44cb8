import { APITable } from './blocks/APITable';
import { CodeSnippet } from './blocks/CodeSnippet';
import { PageContainer } from './blocks/PageContainer';
import { PageTitle } from './blocks/PageTitle';
import { SectionDescription } from './blocks/SectionDescription';
import { SectionHeading } from './blocks/SectionHeading';
import { Showcase } from './blocks/Showcase';
import type { DocBlock, DocPageRecord } from './DocPageRecord';

const Block = ({ block }: { block: DocBlock }) => {
  if ('heading' in block) return <SectionHeading>{block.heading}</SectionHeading>;
  if ('text' in block) return <SectionDescription spacingBelow={block.gap}>{block.text}</SectionDescription>;
  if ('snippet' in block) return <CodeSnippet>{block.snippet.trim()}</CodeSnippet>;
  if ('api' in block) return <APITable propsCells={block.api} />;
  return (
    <Showcase layout={block.layout}>
      <block.showcase />
    </Showcase>
  );
};

interface Props {
  page: DocPageRecord;
  onBack: () => void;
}

/** Draws any page of the playground from its record. */
export const DocPage = ({ page, onBack }: Props) => (
  <PageContainer onBack={onBack}>
    <PageTitle>{page.title}</PageTitle>
    {page.blocks.map((block, index) => (
      <Block key={index} block={block} />
    ))}
  </PageContainer>
);
